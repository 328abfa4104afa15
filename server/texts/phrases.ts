import type { LocaleCode } from '../../contract/locales';

/** The order of the columns below; English is the key. */
export const COLUMNS = [
  'ru',
  'de',
  'uk',
  'cs',
  'pl',
  'tr',
  'pt-br',
  'es-mx',
  'zh-cn',
  'fr',
  'it',
] as const satisfies readonly LocaleCode[];

type TextFor<Columns extends readonly unknown[]> = { [Column in keyof Columns]: string };
type Row = TextFor<typeof COLUMNS>;

/** What the backend's own content is called. Numbers stand at the end, so that no word bends after them. */
// biome-ignore format: a row for each phrase
export const PHRASES: Record<string, Row> = {
  // Topics and shelves
  'Logic': ['Логика', 'Logik', 'Логіка', 'Logika', 'Logika', 'Mantık', 'Lógica', 'Lógica', '逻辑', 'Logique', 'Logica'],
  'Numbers': ['Числа', 'Zahlen', 'Числа', 'Čísla', 'Liczby', 'Sayılar', 'Números', 'Números', '数字', 'Nombres', 'Numeri'],
  'Games': ['Игры', 'Spiele', 'Ігри', 'Hry', 'Gry', 'Oyunlar', 'Jogos', 'Juegos', '游戏', 'Jeux', 'Giochi'],
  'Letters and numbers': ['Буквы и цифры', 'Buchstaben und Zahlen', 'Літери й цифри', 'Písmena a číslice', 'Litery i cyfry', 'Harfler ve sayılar', 'Letras e números', 'Letras y números', '字母和数字', 'Lettres et chiffres', 'Lettere e numeri'],
  'Art': ['Рисование', 'Malen', 'Малювання', 'Kreslení', 'Rysowanie', 'Resim', 'Desenho', 'Dibujo', '画画', 'Dessin', 'Disegno'],
  'Count the friends': ['Посчитай друзей', 'Zähl die Freunde', 'Порахуй друзів', 'Spočítej kamarády', 'Policz przyjaciół', 'Arkadaşları say', 'Conte os amigos', 'Cuenta los amigos', '数一数朋友', 'Compte les amis', 'Conta gli amici'],
  'Films and quizzes': ['Мультики и викторины', 'Filme und Quizze', 'Мультики та вікторини', 'Filmy a kvízy', 'Filmy i quizy', 'Filmler ve quizler', 'Filmes e quizzes', 'Películas y quizzes', '动画和问答', 'Films et quiz', 'Film e quiz'],
  'Discover': ['Открывай', 'Entdecken', 'Відкривай', 'Objevuj', 'Odkrywaj', 'Keşfet', 'Descubra', 'Descubre', '探索', 'Découvrir', 'Scopri'],
  'Courses': ['Курсы', 'Kurse', 'Курси', 'Kurzy', 'Kursy', 'Kurslar', 'Cursos', 'Cursos', '课程', 'Cours', 'Corsi'],
  'Films': ['Мультики', 'Filme', 'Мультики', 'Filmy', 'Filmy', 'Filmler', 'Filmes', 'Películas', '动画片', 'Films', 'Film'],
  'Play': ['Играй', 'Spielen', 'Грай', 'Hraj si', 'Baw się', 'Oyna', 'Brinque', 'Juega', '玩一玩', 'Jouer', 'Gioca'],

  // The logic course
  'Thinking': ['Мышление', 'Denken', 'Мислення', 'Myšlení', 'Myślenie', 'Düşünme', 'Raciocínio', 'Razonamiento', '思维', 'Réflexion', 'Ragionamento'],
  'Look closely': ['Внимание', 'Genau hinsehen', 'Увага', 'Pozornost', 'Bystre oko', 'Dikkat', 'Atenção', 'Atención', '仔细观察', 'Attention', 'Attenzione'],
  'Order and balance': ['Порядок и весы', 'Ordnen und wiegen', 'Порядок і терези', 'Pořádek a rovnováha', 'Porządek i równowaga', 'Düzen ve denge', 'Ordem e equilíbrio', 'Orden y equilibrio', '排序与平衡', 'Ordre et équilibre', 'Ordine ed equilibrio'],
  'Counting and sums': ['Счёт', 'Zählen und Rechnen', 'Лічба', 'Počítání', 'Liczenie', 'Sayma ve toplama', 'Contas', 'Contar y sumar', '数数和计算', 'Compter et calculer', 'Contare e sommare'],
  'Little scene': ['Сценка', 'Kleine Szene', 'Сценка', 'Malá scénka', 'Mała scenka', 'Küçük sahne', 'Pequena cena', 'Pequeña escena', '小剧场', 'Petite scène', 'Scenetta'],

  // Side courses and the quest
  'Number trail': ['Дорога чисел', 'Zahlenpfad', 'Стежка чисел', 'Číselná stezka', 'Szlak liczb', 'Sayı yolu', 'Trilha dos números', 'Sendero de números', '数字小路', 'Le sentier des nombres', 'Il sentiero dei numeri'],
  'Count, compare and add on a walk from the farm to the stars.': ['Считай, сравнивай и складывай по дороге от фермы до звёзд.', 'Zähle, vergleiche und addiere auf dem Weg vom Bauernhof zu den Sternen.', 'Рахуй, порівнюй і додавай дорогою від ферми до зірок.', 'Počítej, porovnávej a sčítej cestou ze statku ke hvězdám.', 'Licz, porównuj i dodawaj w drodze z farmy do gwiazd.', 'Çiftlikten yıldızlara giden yolda say, karşılaştır ve topla.', 'Conte, compare e some no caminho da fazenda até as estrelas.', 'Cuenta, compara y suma en un paseo de la granja a las estrellas.', '从农场走到星空，一路数一数、比一比、加一加。', 'Compte, compare et additionne en chemin, de la ferme aux étoiles.', 'Conta, confronta e somma lungo la strada dalla fattoria alle stelle.'],
  'Sharp eyes quiz': ['Зоркий глаз', 'Adleraugen-Quiz', 'Гостре око', 'Kvíz Bystré oko', 'Quiz Sokole oko', 'Keskin göz quizi', 'Quiz Olho vivo', 'Quiz Ojo de águila', '火眼金睛问答', 'Quiz Œil de lynx', 'Quiz Occhio di lince'],
  'One answer for each question. How many will you get right?': ['На каждый вопрос один ответ. Сколько угадаешь?', 'Für jede Frage eine Antwort. Wie viele schaffst du?', 'На кожне питання одна відповідь. Скільки вгадаєш?', 'Na každou otázku jedna odpověď. Kolik jich uhodneš?', 'Na każde pytanie jedna odpowiedź. Ile trafisz?', 'Her soruya tek cevap. Kaçını bileceksin?', 'Uma resposta para cada pergunta. Quantas você acerta?', 'Una respuesta por pregunta. ¿Cuántas acertarás?', '每题只能答一次。你能答对几题？', 'Une réponse par question. Combien en trouveras-tu ?', 'Una risposta per ogni domanda. Quante ne indovini?'],
  'The lost treasure': ['Потерянный клад', 'Der verlorene Schatz', 'Загублений скарб', 'Ztracený poklad', 'Zaginiony skarb', 'Kayıp hazine', 'O tesouro perdido', 'El tesoro perdido', '失落的宝藏', 'Le trésor perdu', 'Il tesoro perduto'],
  'Five riddles lead to the chest.': ['Пять загадок ведут к сундуку.', 'Fünf Rätsel führen zur Truhe.', 'П’ять загадок ведуть до скрині.', 'K truhle vede pět hádanek.', 'Do skrzyni prowadzi pięć zagadek.', 'Sandığa beş bilmece götürür.', 'Cinco enigmas levam ao baú.', 'Cinco acertijos llevan al cofre.', '解开5道谜题，就能找到宝箱。', 'Cinq énigmes mènent au coffre.', 'Cinque enigmi portano al forziere.'],
  'You found the treasure! All five riddles are solved.': ['Клад найден! Все пять загадок разгаданы.', 'Du hast den Schatz gefunden! Alle fünf Rätsel sind gelöst.', 'Скарб знайдено! Усі п’ять загадок розгадано.', 'Poklad je tvůj! Máš vyřešených všech pět hádanek.', 'Skarb jest twój! Wszystkie zagadki są rozwiązane.', 'Hazineyi buldun! Beş bilmecenin hepsi çözüldü.', 'Você achou o tesouro! Os cinco enigmas foram resolvidos.', '¡Encontraste el tesoro! Los cinco acertijos están resueltos.', '你找到了宝藏！5道谜题全都解开了。', 'Tu as trouvé le trésor ! Les cinq énigmes sont résolues.', 'Hai trovato il tesoro! Tutti e cinque gli enigmi sono risolti.'],

  // Goals
  'Think logically': ['Мыслить логически', 'Logisch denken', 'Мислити логічно', 'Myslet logicky', 'Myśleć logicznie', 'Mantıklı düşünmek', 'Pensar com lógica', 'Pensar con lógica', '学会逻辑思考', 'Penser avec logique', 'Pensare con logica'],
  'Get better at math': ['Подтянуть математику', 'Besser in Mathe werden', 'Підтягнути математику', 'Zlepšit se v matematice', 'Podciągnąć matematykę', 'Matematikte gelişmek', 'Melhorar em matemática', 'Mejorar en matemáticas', '提高数学能力', 'Progresser en maths', 'Migliorare in matematica'],
  'Concentrate for longer': ['Меньше отвлекаться', 'Sich länger konzentrieren', 'Менше відволікатися', 'Déle se soustředit', 'Dłużej się skupiać', 'Daha uzun odaklanmak', 'Concentrar-se por mais tempo', 'Concentrarse por más tiempo', '提高专注力', 'Se concentrer plus longtemps', 'Concentrarsi più a lungo'],
  'Take part in contests': ['Участвовать в олимпиадах', 'An Wettbewerben teilnehmen', 'Брати участь в олімпіадах', 'Účastnit se soutěží', 'Brać udział w konkursach', 'Yarışmalara katılmak', 'Participar de olimpíadas', 'Participar en concursos', '参加竞赛', 'Participer à des concours', 'Partecipare a gare'],
  'Have fun with puzzles': ['Полюбить задачи', 'Spaß am Knobeln', 'Полюбити задачі', 'Bavit se hádankami', 'Bawić się łamigłówkami', 'Bulmacalarla eğlenmek', 'Divertir-se com desafios', 'Divertirse con acertijos', '享受解谜的乐趣', 'S’amuser avec des énigmes', 'Divertirsi con i rompicapi'],
  'Train for contests': ['Готовиться к олимпиадам', 'Für Wettbewerbe trainieren', 'Готуватися до олімпіад', 'Trénovat na soutěže', 'Trenować przed konkursami', 'Yarışmalara hazırlanmak', 'Treinar para olimpíadas', 'Entrenar para concursos', '备战竞赛', 'S’entraîner pour les concours', 'Allenarsi per le gare'],
  'Solve harder problems': ['Решать задачи сложнее', 'Schwerere Aufgaben lösen', 'Розв’язувати складніші задачі', 'Řešit těžší úkoly', 'Rozwiązywać trudniejsze zagadki', 'Daha zor problemler çözmek', 'Resolver problemas mais difíceis', 'Resolver problemas más difíciles', '挑战更难的谜题', 'Résoudre des problèmes plus difficiles', 'Risolvere rompicapi più difficili'],
  'Get ready for school': ['Подготовиться к школе', 'Fit für die Schule werden', 'Підготуватися до школи', 'Připravit se na školu', 'Przygotować się do szkoły', 'Okula hazırlanmak', 'Preparar-se para a escola', 'Prepararse para la escuela', '为上学做准备', 'Se préparer à l’école', 'Prepararsi alla scuola'],
  'Learn to count and compare': ['Считать и сравнивать', 'Zählen und vergleichen', 'Рахувати й порівнювати', 'Počítat a porovnávat', 'Liczyć i porównywać', 'Saymak ve karşılaştırmak', 'Contar e comparar', 'Contar y comparar', '数一数，比一比', 'Compter et comparer', 'Contare e confrontare'],
  'Learn through play': ['Учиться играя', 'Spielend lernen', 'Навчатися граючись', 'Učit se hrou', 'Uczyć się przez zabawę', 'Oynayarak öğrenmek', 'Aprender brincando', 'Aprender jugando', '边玩边学', 'Apprendre en jouant', 'Imparare giocando'],

  // Worksheets
  'Find the shadows': ['Найди тени', 'Finde die Schatten', 'Знайди тіні', 'Najdi stíny', 'Znajdź cienie', 'Gölgeleri bul', 'Encontre as sombras', 'Encuentra las sombras', '找影子', 'Trouve les ombres', 'Trova le ombre'],
  'Join each thing with its shadow.': ['Соедини каждый предмет с его тенью.', 'Verbinde jedes Ding mit seinem Schatten.', 'З’єднай кожен предмет із його тінню.', 'Spoj každou věc s jejím stínem.', 'Połącz każdą rzecz z jej cieniem.', 'Her şeyi gölgesiyle birleştir.', 'Ligue cada coisa à sua sombra.', 'Une cada cosa con su sombra.', '把每样东西和它的影子连起来。', 'Relie chaque chose à son ombre.', 'Unisci ogni cosa alla sua ombra.'],
  'The rabbit’s way': ['Дорога кролика', 'Der Weg des Hasen', 'Дорога кролика', 'Králíkova cesta', 'Droga królika', 'Tavşanın yolu', 'O caminho do coelho', 'El camino del conejo', '小兔走迷宫', 'Le chemin du lapin', 'La strada del coniglio'],
  'A maze with one way through.': ['Лабиринт, где только один путь.', 'Ein Labyrinth mit nur einem Weg.', 'Лабіринт, де лише один шлях.', 'Bludiště s jedinou cestou.', 'Labirynt z jedną drogą.', 'Tek yolu olan bir labirent.', 'Um labirinto com um só caminho.', 'Un laberinto con un solo camino.', '只有一条出路的迷宫。', 'Un labyrinthe avec un seul chemin.', 'Un labirinto con una sola via.'],
  'A picture to color.': ['Картинка, которую можно раскрасить.', 'Ein Bild zum Ausmalen.', 'Картинка, яку можна розмалювати.', 'Obrázek k vymalování.', 'Obrazek do kolorowania.', 'Boyanacak bir resim.', 'Um desenho para colorir.', 'Un dibujo para colorear.', '一幅可以涂色的画。', 'Une image à colorier.', 'Un disegno da colorare.'],

  // Leagues
  'Clover': ['Клевер', 'Kleeblatt', 'Конюшина', 'Jetel', 'Koniczyna', 'Yonca', 'Trevo', 'Trébol', '三叶草', 'Trèfle', 'Trifoglio'],
  'Tulip': ['Тюльпан', 'Tulpe', 'Тюльпан', 'Tulipán', 'Tulipan', 'Lale', 'Tulipa', 'Tulipán', '郁金香', 'Tulipe', 'Tulipano'],
  'Fish': ['Рыбка', 'Fisch', 'Рибка', 'Rybka', 'Rybka', 'Balık', 'Peixe', 'Pez', '小鱼', 'Poisson', 'Pesce'],
  'Sailboat': ['Парусник', 'Segelboot', 'Вітрильник', 'Plachetnice', 'Żaglówka', 'Yelkenli', 'Veleiro', 'Velero', '帆船', 'Voilier', 'Veliero'],
  'Kite': ['Воздушный змей', 'Drachen', 'Повітряний змій', 'Drak', 'Latawiec', 'Uçurtma', 'Pipa', 'Papalote', '风筝', 'Cerf-volant', 'Aquilone'],
  'Butterfly': ['Бабочка', 'Schmetterling', 'Метелик', 'Motýl', 'Motyl', 'Kelebek', 'Borboleta', 'Mariposa', '蝴蝶', 'Papillon', 'Farfalla'],
  'Unicorn': ['Единорог', 'Einhorn', 'Єдиноріг', 'Jednorožec', 'Jednorożec', 'Tek boynuzlu at', 'Unicórnio', 'Unicornio', '独角兽', 'Licorne', 'Unicorno'],
  'Rocket': ['Ракета', 'Rakete', 'Ракета', 'Raketa', 'Rakieta', 'Roket', 'Foguete', 'Cohete', '火箭', 'Fusée', 'Razzo'],
  'Lion': ['Лев', 'Löwe', 'Лев', 'Lev', 'Lew', 'Aslan', 'Leão', 'León', '狮子', 'Lion', 'Leone'],
  'Castle': ['Замок', 'Schloss', 'Замок', 'Hrad', 'Zamek', 'Kale', 'Castelo', 'Castillo', '城堡', 'Château', 'Castello'],
  'Planet': ['Планета', 'Planet', 'Планета', 'Planeta', 'Planeta', 'Gezegen', 'Planeta', 'Planeta', '行星', 'Planète', 'Pianeta'],
  'Crown': ['Корона', 'Krone', 'Корона', 'Koruna', 'Korona', 'Taç', 'Coroa', 'Corona', '王冠', 'Couronne', 'Corona'],

  // Achievements
  'First step': ['Первый шаг', 'Erster Schritt', 'Перший крок', 'První krok', 'Pierwszy krok', 'İlk adım', 'Primeiro passo', 'Primer paso', '第一步', 'Premier pas', 'Primo passo'],
  'Curious mind': ['Любознательный ум', 'Neugieriger Kopf', 'Допитливий розум', 'Zvídavá hlava', 'Ciekawska głowa', 'Meraklı zihin', 'Mente curiosa', 'Mente curiosa', '好奇宝宝', 'Esprit curieux', 'Mente curiosa'],
  'Bright mind': ['Светлая голова', 'Heller Kopf', 'Світла голова', 'Bystrá hlava', 'Bystra głowa', 'Parlak zihin', 'Mente brilhante', 'Mente brillante', '聪明小脑瓜', 'Esprit vif', 'Mente brillante'],
  'Puzzle master': ['Мастер головоломок', 'Rätselmeister', 'Майстер головоломок', 'Mistr hádanek', 'Mistrz zagadek', 'Bulmaca ustası', 'Mestre dos enigmas', 'Maestro de acertijos', '解谜大师', 'Maître des énigmes', 'Maestro dei rompicapi'],
  'Puzzle legend': ['Легенда головоломок', 'Rätsellegende', 'Легенда головоломок', 'Legenda hádanek', 'Legenda zagadek', 'Bulmaca efsanesi', 'Lenda dos enigmas', 'Leyenda de acertijos', '解谜传奇', 'Légende des énigmes', 'Leggenda dei rompicapi'],
  'Solved puzzles: {amount}': ['Решено задач: {amount}', 'Gelöste Aufgaben: {amount}', 'Розв’язано задач: {amount}', 'Vyřešené úkoly: {amount}', 'Rozwiązane zagadki: {amount}', 'Çözülen bulmaca: {amount}', 'Desafios resolvidos: {amount}', 'Acertijos resueltos: {amount}', '解开的谜题：{amount}', 'Énigmes résolues : {amount}', 'Rompicapi risolti: {amount}'],
  'Lift-off': ['Старт', 'Abflug', 'Старт', 'Start', 'Start', 'Kalkış', 'Decolagem', 'Despegue', '起飞', 'Décollage', 'Decollo'],
  'Round the world': ['Вокруг света', 'Um die Welt', 'Навколо світу', 'Kolem světa', 'Dookoła świata', 'Dünya turu', 'Volta ao mundo', 'Vuelta al mundo', '环游世界', 'Tour du monde', 'Giro del mondo'],
  'To the moon': ['До Луны', 'Bis zum Mond', 'До Місяця', 'Až na Měsíc', 'Na Księżyc', "Ay'a yolculuk", 'Até a Lua', 'Hasta la Luna', '飞向月球', 'Jusqu’à la Lune', 'Fino alla Luna'],
  'Finished cards: {amount}': ['Пройдено карточек: {amount}', 'Geschaffte Karten: {amount}', 'Пройдено карток: {amount}', 'Dokončené karty: {amount}', 'Ukończone karty: {amount}', 'Tamamlanan kart: {amount}', 'Cartões concluídos: {amount}', 'Tarjetas terminadas: {amount}', '完成的卡片：{amount}', 'Cartes terminées : {amount}', 'Carte completate: {amount}'],
  'Star catcher': ['Ловец звёзд', 'Sternenfänger', 'Ловець зірок', 'Lovec hvězd', 'Łowca gwiazd', 'Yıldız avcısı', 'Caçador de estrelas', 'Cazador de estrellas', '摘星人', 'Chasseur d’étoiles', 'Cacciatore di stelle'],
  'Star collector': ['Коллекционер звёзд', 'Sternensammler', 'Колекціонер зірок', 'Sběratel hvězd', 'Kolekcjoner gwiazd', 'Yıldız koleksiyoncusu', 'Colecionador de estrelas', 'Coleccionista de estrellas', '星星收藏家', 'Collectionneur d’étoiles', 'Collezionista di stelle'],
  'Star rain': ['Звёздный дождь', 'Sternenregen', 'Зоряний дощ', 'Hvězdný déšť', 'Deszcz gwiazd', 'Yıldız yağmuru', 'Chuva de estrelas', 'Lluvia de estrellas', '星星雨', 'Pluie d’étoiles', 'Pioggia di stelle'],
  'Earned stars: {amount}': ['Заработано звёзд: {amount}', 'Verdiente Sterne: {amount}', 'Зароблено зірок: {amount}', 'Získané hvězdy: {amount}', 'Zdobyte gwiazdy: {amount}', 'Kazanılan yıldız: {amount}', 'Estrelas ganhas: {amount}', 'Estrellas ganadas: {amount}', '得到的星星：{amount}', 'Étoiles gagnées : {amount}', 'Stelle guadagnate: {amount}'],
  'First sticker': ['Первая наклейка', 'Erster Sticker', 'Перша наліпка', 'První samolepka', 'Pierwsza naklejka', 'İlk çıkartma', 'Primeira figurinha', 'Primera estampa', '第一张贴纸', 'Premier autocollant', 'Prima figurina'],
  'Collector': ['Коллекционер', 'Sammler', 'Колекціонер', 'Sběratel', 'Kolekcjoner', 'Koleksiyoncu', 'Colecionador', 'Coleccionista', '收藏家', 'Collectionneur', 'Collezionista'],
  'Full album': ['Полный альбом', 'Volles Album', 'Повний альбом', 'Plné album', 'Pełny album', 'Dolu albüm', 'Álbum cheio', 'Álbum lleno', '满满一册', 'Album complet', 'Album completo'],
  'Opened stickers: {amount}': ['Открыто наклеек: {amount}', 'Geöffnete Sticker: {amount}', 'Відкрито наліпок: {amount}', 'Odemčené samolepky: {amount}', 'Odkryte naklejki: {amount}', 'Açılan çıkartma: {amount}', 'Figurinhas abertas: {amount}', 'Estampas abiertas: {amount}', '集到的贴纸：{amount}', 'Autocollants ouverts : {amount}', 'Figurine trovate: {amount}'],

  // Certificates
  'Logic starter': ['Первые шаги в логике', 'Logik-Einsteiger', 'Перші кроки в логіці', 'Logický začátečník', 'Początkujący logik', 'Mantığa başlangıç', 'Iniciante em lógica', 'Principiante en lógica', '逻辑新手', 'Débutant en logique', 'Principiante di logica'],
  'Logic explorer': ['Исследователь логики', 'Logik-Entdecker', 'Дослідник логіки', 'Logický objevitel', 'Odkrywca logiki', 'Mantık kâşifi', 'Explorador da lógica', 'Explorador de la lógica', '逻辑探索者', 'Explorateur de la logique', 'Esploratore della logica'],
  'Logic master': ['Мастер логики', 'Logik-Meister', 'Майстер логіки', 'Mistr logiky', 'Mistrz logiki', 'Mantık ustası', 'Mestre da lógica', 'Maestro de la lógica', '逻辑大师', 'Maître de la logique', 'Maestro di logica'],
  'Ten lessons of the logic track': ['Десять уроков логики', 'Zehn Lektionen Logik', 'Десять уроків логіки', 'Deset lekcí logiky', 'Dziesięć lekcji logiki', 'On mantık dersi', 'Dez lições de lógica', 'Diez lecciones de lógica', '10节逻辑课', 'Dix leçons de logique', 'Dieci lezioni di logica'],
  'Certificate': ['Сертификат', 'Urkunde', 'Сертифікат', 'Diplom', 'Dyplom', 'Sertifika', 'Certificado', 'Certificado', '证书', 'Certificat', 'Attestato'],
  'This is to say that': ['Награждается', 'Diese Urkunde erhält', 'Нагороджується', 'Tento diplom získává', 'Ten dyplom otrzymuje', 'Bu sertifikanın sahibi', 'Este certificado é de', 'Este certificado es de', '特此证明', 'Ce certificat est remis à', 'Questo attestato va a'],
  'for finishing the course': ['за прохождение курса', 'für den Abschluss des Kurses', 'за проходження курсу', 'za dokončení kurzu', 'za ukończenie kursu', 'tamamlanan kurs', 'por concluir o curso', 'por terminar el curso', '完成了课程', 'pour avoir terminé le cours', 'per aver completato il corso'],

  // Collections
  'Bromli’s friends': ['Друзья Бромли', 'Bromlis Freunde', 'Друзі Бромлі', 'Bromliho kamarádi', 'Przyjaciele Bromliego', "Bromli'nin dostları", 'Amigos do Bromli', 'Amigos de Bromli', '布罗姆利的朋友', 'Les amis de Bromli', 'Gli amici di Bromli'],
  'Scout': ['Скаут', 'Pfadfinder', 'Скаут', 'Skaut', 'Harcerz', 'İzci', 'Escoteiro', 'Explorador', '小侦察员', 'Scout', 'Scout'],
  'Detective': ['Сыщик', 'Detektiv', 'Детектив', 'Detektiv', 'Detektyw', 'Dedektif', 'Detetive', 'Detective', '侦探', 'Détective', 'Detective'],
  'Skater': ['Скейтер', 'Skater', 'Скейтер', 'Skejťák', 'Skater', 'Kaykaycı', 'Skatista', 'Skater', '滑板手', 'Skateur', 'Skater'],
  'Rock star': ['Рок-звезда', 'Rockstar', 'Рок-зірка', 'Rocková hvězda', 'Gwiazda rocka', 'Rock yıldızı', 'Astro do rock', 'Estrella de rock', '摇滚明星', 'Rockstar', 'Rockstar'],
  'Scientist': ['Учёный', 'Forscher', 'Науковець', 'Vědec', 'Naukowiec', 'Bilim insanı', 'Cientista', 'Científico', '科学家', 'Savant', 'Scienziato'],
  'Trader': ['Торговец', 'Händler', 'Торговець', 'Obchodník', 'Sprzedawca', 'Tüccar', 'Comerciante', 'Comerciante', '店主', 'Marchand', 'Mercante'],
  'Cook': ['Повар', 'Koch', 'Кухар', 'Kuchař', 'Kucharz', 'Aşçı', 'Cozinheiro', 'Cocinero', '厨师', 'Cuisinier', 'Cuoco'],
  'Party hero': ['Герой праздника', 'Partyheld', 'Герой свята', 'Hrdina oslavy', 'Bohater dnia', 'Parti kahramanı', 'Herói da festa', 'Héroe de la fiesta', '今天的英雄', 'Héros de la fête', 'Eroe della festa'],
  'Farmer': ['Фермер', 'Bauer', 'Фермер', 'Farmář', 'Rolnik', 'Çiftçi', 'Fazendeiro', 'Granjero', '农夫', 'Fermier', 'Contadino'],
  'Cups': ['Кубки', 'Pokale', 'Кубки', 'Poháry', 'Puchary', 'Kupalar', 'Troféus', 'Trofeos', '奖杯', 'Coupes', 'Coppe'],
  'Rewards': ['Награды', 'Belohnungen', 'Нагороди', 'Odměny', 'Nagrody', 'Ödüller', 'Prêmios', 'Premios', '奖励', 'Récompenses', 'Premi'],
  'Tracing': ['Обводилки', 'Nachspuren', 'Обведення', 'Obtahování', 'Rysowanie po śladzie', 'Çizgi takibi', 'Traçado', 'Trazado', '描线', 'Tracés', 'Tracciare'],

  // Pages: the league and the sign-in
  'Level: {amount}': ['Уровень: {amount}', 'Level: {amount}', 'Рівень: {amount}', 'Úroveň: {amount}', 'Poziom: {amount}', 'Seviye: {amount}', 'Nível: {amount}', 'Nivel: {amount}', '等级：{amount}', 'Niveau : {amount}', 'Livello: {amount}'],
  'Stars to the next league: {amount}': ['Звёзд до следующей лиги: {amount}', 'Sterne bis zur nächsten Liga: {amount}', 'Зірок до наступної ліги: {amount}', 'Hvězdy do další ligy: {amount}', 'Gwiazdki do następnej ligi: {amount}', 'Sonraki lige kalan yıldız: {amount}', 'Estrelas até a próxima liga: {amount}', 'Estrellas hasta la próxima liga: {amount}', '距离下一联赛还差星星：{amount}', 'Étoiles jusqu’à la ligue suivante : {amount}', 'Stelle alla prossima lega: {amount}'],
  'This is the highest league!': ['Это высшая лига!', 'Das ist die höchste Liga!', 'Це найвища ліга!', 'To je nejvyšší liga!', 'To najwyższa liga!', 'Bu en yüksek lig!', 'Esta é a liga mais alta!', '¡Esta es la liga más alta!', '这是最高联赛！', 'C’est la plus haute ligue !', 'Questa è la lega più alta!'],
  'This home server stands in for the real sign-in. Nothing leaves your network.': ['Это домашний сервер: он заменяет настоящую страницу входа. Данные остаются в вашей сети.', 'Dieser Heimserver ersetzt die echte Anmeldung. Nichts verlässt Ihr Netzwerk.', 'Це домашній сервер: він замінює справжню сторінку входу. Дані залишаються у вашій мережі.', 'Tento domácí server zastupuje skutečné přihlášení. Nic neopustí vaši síť.', 'Ten domowy serwer zastępuje prawdziwe logowanie. Nic nie opuszcza Twojej sieci.', 'Bu ev sunucusu gerçek girişin yerini tutar. Hiçbir şey ağınızdan çıkmaz.', 'Este servidor doméstico substitui o login real. Nada sai da sua rede.', 'Este servidor doméstico sustituye el inicio de sesión real. Nada sale de su red.', '这台家庭服务器代替真正的登录。任何信息都不会离开您的网络。', 'Ce serveur domestique remplace la vraie connexion. Rien ne quitte votre réseau.', 'Questo server di casa sostituisce il vero accesso. Nulla lascia la tua rete.'],
  'Sign in': ['Войти', 'Anmelden', 'Увійти', 'Přihlásit se', 'Zaloguj się', 'Giriş yap', 'Entrar', 'Iniciar sesión', '登录', 'Se connecter', 'Accedi'],
  'New account': ['Новый аккаунт', 'Neues Konto', 'Новий акаунт', 'Nový účet', 'Nowe konto', 'Yeni hesap', 'Nova conta', 'Cuenta nueva', '新账号', 'Nouveau compte', 'Nuovo account'],
  'Refuse': ['Отклонить', 'Ablehnen', 'Відхилити', 'Odmítnout', 'Odmów', 'Reddet', 'Recusar', 'Rechazar', '拒绝', 'Refuser', 'Rifiuta'],
  'The sign-in was refused.': ['Вход отклонён.', 'Die Anmeldung wurde abgelehnt.', 'Вхід відхилено.', 'Přihlášení bylo odmítnuto.', 'Logowanie zostało odrzucone.', 'Giriş reddedildi.', 'O login foi recusado.', 'Se rechazó el inicio de sesión.', '登录被拒绝。', 'La connexion a été refusée.', 'L’accesso è stato rifiutato.'],
  'This page is too old: open it again': ['Эта страница устарела: откройте её ещё раз', 'Diese Seite ist abgelaufen: Öffnen Sie sie bitte neu', 'Ця сторінка застаріла: відкрийте її ще раз', 'Tato stránka je příliš stará: otevřete ji znovu', 'Ta strona jest nieaktualna: otwórz ją ponownie', 'Bu sayfa eskidi: yeniden açın', 'Esta página expirou: abra-a de novo', 'Esta página ya venció: ábrala de nuevo', '此页面已过期：请重新打开', 'Cette page a expiré : rouvrez-la', 'Questa pagina è scaduta: riaprila'],

  // A forgotten password
  'New password': ['Новый пароль', 'Neues Passwort', 'Новий пароль', 'Nové heslo', 'Nowe hasło', 'Yeni şifre', 'Nova senha', 'Nueva contraseña', '新密码', 'Nouveau mot de passe', 'Nuova password'],
  'Save': ['Сохранить', 'Speichern', 'Зберегти', 'Uložit', 'Zapisz', 'Kaydet', 'Salvar', 'Guardar', '保存', 'Enregistrer', 'Salva'],
  'Choose a new password for your Zendry account here:': ['Придумайте новый пароль для аккаунта в Зендри:', 'Hier wählen Sie ein neues Passwort für Ihr Zendry-Konto:', 'Придумайте новий пароль для акаунта в Зендрі:', 'Tady si zvolíte nové heslo k účtu Zendry:', 'Tutaj ustawisz nowe hasło do konta Zendry:', 'Zendry hesabınız için yeni şifreyi buradan seçin:', 'Escolha aqui uma nova senha para a sua conta do Zendry:', 'Elija aquí una nueva contraseña para su cuenta de Zendry:', '请在这里为您的Zendry账号设置新密码：', 'Choisissez ici un nouveau mot de passe pour votre compte Zendry :', 'Scegli qui una nuova password per il tuo account Zendry:'],
  'The link works once and for an hour. If you didn’t ask for it, you needn’t do anything.': ['Ссылка сработает один раз в течение часа. Если вы её не запрашивали, ничего делать не нужно.', 'Der Link gilt eine Stunde lang und nur einmal. Wenn Sie ihn nicht angefordert haben, müssen Sie nichts tun.', 'Посилання спрацює один раз протягом години. Якщо ви його не просили, нічого робити не потрібно.', 'Odkaz funguje jednou a platí hodinu. Pokud jste o něj nežádali, nemusíte nic dělat.', 'Link zadziała raz i jest ważny przez godzinę. Jeśli to nie była Twoja prośba, nie musisz nic robić.', 'Bağlantı bir saat geçerlidir ve yalnızca bir kez kullanılabilir. Bunu siz istemediyseniz bir şey yapmanız gerekmez.', 'O link funciona uma única vez e vale por uma hora. Se não foi você que pediu, não precisa fazer nada.', 'El enlace funciona una sola vez y vence en una hora. Si usted no lo pidió, no tiene que hacer nada.', '链接一小时内有效，只能使用一次。如果不是您本人申请的，无需任何操作。', 'Le lien fonctionne une seule fois, pendant une heure. Si vous n’avez rien demandé, vous n’avez rien à faire.', 'Il link funziona una sola volta e per un’ora. Se non l’hai chiesto tu, non devi fare nulla.'],
  'This link no longer works. Ask for a new letter in the app.': ['Ссылка больше не действует. Запросите новое письмо в приложении.', 'Dieser Link gilt nicht mehr. Fordern Sie in der App eine neue E-Mail an.', 'Посилання більше не діє. Попросіть новий лист у застосунку.', 'Tento odkaz už neplatí. Požádejte v aplikaci o nový e-mail.', 'Ten link już nie działa. Poproś w aplikacji o nową wiadomość.', 'Bu bağlantı artık geçerli değil. Uygulamadan yeni bir e-posta isteyin.', 'Este link não vale mais. Peça um novo e-mail no app.', 'Este enlace ya no funciona. Pida un nuevo correo en la app.', '此链接已失效。请在应用中重新申请邮件。', 'Ce lien ne fonctionne plus. Demandez un nouvel e-mail dans l’application.', 'Questo link non funziona più. Chiedi una nuova email nell’app.'],
  'Your new password is saved. Now sign in with it in the app.': ['Новый пароль сохранён. Теперь войдите с ним в приложение.', 'Ihr neues Passwort ist gespeichert. Melden Sie sich jetzt damit in der App an.', 'Новий пароль збережено. Тепер увійдіть із ним у застосунок.', 'Nové heslo je uložené. Teď se s ním přihlaste v aplikaci.', 'Nowe hasło jest zapisane. Zaloguj się nim teraz w aplikacji.', 'Yeni şifreniz kaydedildi. Şimdi uygulamada bu şifreyle giriş yapın.', 'Sua nova senha foi salva. Agora entre no app com ela.', 'Su nueva contraseña está guardada. Ahora inicie sesión con ella en la app.', '新密码已保存。现在请用它在应用中登录。', 'Votre nouveau mot de passe est enregistré. Connectez-vous maintenant avec lui dans l’application.', 'La nuova password è salvata. Ora accedi all’app con questa.'],
  'The server can’t be reached. Try again.': ['Сервер недоступен. Попробуйте ещё раз.', 'Der Server ist nicht erreichbar. Versuchen Sie es noch einmal.', 'Сервер недоступний. Спробуйте ще раз.', 'Server není dostupný. Zkuste to znovu.', 'Serwer nie odpowiada. Spróbuj jeszcze raz.', 'Sunucuya ulaşılamıyor. Tekrar deneyin.', 'O servidor não responde. Tente de novo.', 'El servidor no responde. Inténtelo de nuevo.', '无法连接服务器。请重试。', 'Le serveur ne répond pas. Réessayez.', 'Il server non risponde. Riprova.'],

  // Refusals
  'This doesn’t look like an e-mail address': ['Это не похоже на e-mail', 'Das sieht nicht wie eine E-Mail-Adresse aus', 'Це не схоже на e-mail', 'To nevypadá jako e-mailová adresa', 'To nie wygląda na adres e-mail', 'Bu bir e-posta adresine benzemiyor', 'Isso não parece um e-mail', 'Esto no parece un correo', '这不像是邮箱地址', 'Cela ne ressemble pas à une adresse e-mail', 'Questo non sembra un indirizzo email'],
  'This e-mail already has an account': ['С этим e-mail уже есть аккаунт', 'Zu dieser E-Mail gibt es schon ein Konto', 'З цим e-mail уже є акаунт', 'Tento e-mail už má účet', 'Ten adres ma już konto', 'Bu e-postanın zaten hesabı var', 'Este e-mail já tem uma conta', 'Este correo ya tiene una cuenta', '这个邮箱已经有账号了', 'Cette adresse a déjà un compte', 'Questa email ha già un account'],
  'Too many tries. Minutes to wait: {amount}': ['Слишком много попыток. Подождите минут: {amount}', 'Zu viele Versuche. Wartezeit in Minuten: {amount}', 'Забагато спроб. Зачекайте хвилин: {amount}', 'Příliš mnoho pokusů. Počkejte minut: {amount}', 'Za dużo prób. Odczekaj minut: {amount}', 'Çok fazla deneme yapıldı. Beklenecek dakika: {amount}', 'Muitas tentativas. Minutos de espera: {amount}', 'Demasiados intentos. Minutos de espera: {amount}', '尝试次数过多。请等待（分钟）：{amount}', 'Trop d’essais. Minutes d’attente : {amount}', 'Troppi tentativi. Minuti di attesa: {amount}'],
  'Take six characters or more': ['Нужно не меньше шести символов', 'Nehmen Sie mindestens sechs Zeichen', 'Потрібно щонайменше шість символів', 'Použijte aspoň šest znaků', 'Użyj co najmniej sześciu znaków', 'En az altı karakter kullanın', 'Use seis caracteres ou mais', 'Use seis caracteres o más', '请至少输入6个字符', 'Utilisez au moins six caractères', 'Usa almeno 6 caratteri'],
};
