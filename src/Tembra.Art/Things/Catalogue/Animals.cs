/*
 * Lists the animals of the picture catalogue, one shared Thing for each, with its topic, its
 * English word and its Spanish word with the article. A slash in a word separates the singular
 * from a plural that is spelled out, and the words without one give only the singular. Some
 * entries go on to call Sitting, which takes two colours and, if wanted, one for the tail. The
 * class is partial, so a field name must be unique in all of Pictures and not just in this list,
 * which is kept in alphabetical order.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Ant = new(Topic.Animals, "ant", "la hormiga");
    public static readonly Thing Bat = new(Topic.Animals, "bat", "el murciélago");
    /// <summary>
    /// The type is written out because new(...) takes its type from the target and cannot be
    /// followed by a method call. Every entry that goes on to Sitting needs this form. In each of
    /// these calls the second colour is the lighter one.
    /// </summary>
    public static readonly Thing Bear = new Thing(Topic.Animals, "bear", "el oso").Sitting(0x895C50, 0xB98A6E);
    public static readonly Thing Beaver = new(Topic.Animals, "beaver", "el castor");
    public static readonly Thing Bee = new(Topic.Animals, "bee", "la abeja");
    public static readonly Thing Beetle = new(Topic.Animals, "beetle", "el escarabajo");
    public static readonly Thing Bird = new(Topic.Animals, "bird", "el pájaro");
    public static readonly Thing Butterfly = new(Topic.Animals, "butterfly", "la mariposa");
    public static readonly Thing Camel = new(Topic.Animals, "camel", "el camello");
    public static readonly Thing Cat = new(Topic.Animals, "cat", "el gato");
    public static readonly Thing Caterpillar = new(Topic.Animals, "caterpillar", "la oruga");
    public static readonly Thing Chick = new(Topic.Animals, "chick", "el pollito");
    public static readonly Thing Cow = new(Topic.Animals, "cow", "la vaca");
    public static readonly Thing Crab = new(Topic.Animals, "crab", "el cangrejo");
    /// <summary>
    /// The Spanish word settles which sense is meant, here the insect and not the game. The same
    /// holds for the bat and the seal.
    /// </summary>
    public static readonly Thing Cricket = new(Topic.Animals, "cricket", "el grillo");
    public static readonly Thing Crocodile = new(Topic.Animals, "crocodile", "el cocodrilo");
    /// <summary>
    /// The plural equals the singular and is still written out, since the usual ending would give
    /// "deers". Fish, jellyfish, moose, sheep, squid and starfish are entered in the same way.
    /// </summary>
    public static readonly Thing Deer = new(Topic.Animals, "deer/deer", "el venado");
    public static readonly Thing Dinosaur = new(Topic.Animals, "dinosaur", "el dinosaurio");
    public static readonly Thing Dog = new(Topic.Animals, "dog", "el perro");
    public static readonly Thing Dolphin = new(Topic.Animals, "dolphin", "el delfín");
    public static readonly Thing Donkey = new(Topic.Animals, "donkey", "el burro");
    public static readonly Thing Dove = new(Topic.Animals, "dove", "la paloma");
    public static readonly Thing Duck = new(Topic.Animals, "duck", "el pato");
    /// <summary>
    /// The noun is feminine and takes "el" only because it begins with a stressed a; the plural is
    /// "las águilas". The article in these strings is therefore no sure sign of the gender.
    /// </summary>
    public static readonly Thing Eagle = new(Topic.Animals, "eagle", "el águila");
    public static readonly Thing Elephant = new(Topic.Animals, "elephant", "el elefante");
    public static readonly Thing Fish = new(Topic.Animals, "fish/fish", "el pez");
    public static readonly Thing Flamingo = new(Topic.Animals, "flamingo", "el flamenco");
    public static readonly Thing Fly = new(Topic.Animals, "fly", "la mosca");
    public static readonly Thing Fox = new(Topic.Animals, "fox", "el zorro");
    public static readonly Thing Frog = new(Topic.Animals, "frog", "la rana");
    public static readonly Thing Giraffe = new(Topic.Animals, "giraffe", "la jirafa");
    public static readonly Thing Goat = new(Topic.Animals, "goat", "la cabra");
    /// <summary>
    /// An irregular plural, which no ending added to the singular could give. Mouse, ox and wolf
    /// have theirs written out for the same reason.
    /// </summary>
    public static readonly Thing Goose = new(Topic.Animals, "goose/geese", "el ganso");
    public static readonly Thing Gorilla = new(Topic.Animals, "gorilla", "el gorila");
    /// <summary>
    /// Here the Spanish word carries the plural and the English one does not: each language has a
    /// slash only where it needs one. The article stands once, before the singular, and is not
    /// repeated after the slash.
    /// </summary>
    public static readonly Thing Hamster = new Thing(Topic.Animals, "hamster", "el hámster/hámsteres").Sitting(
        0xFFA64D,
        0xFFE0B2
    );
    public static readonly Thing Hedgehog = new(Topic.Animals, "hedgehog", "el erizo");
    public static readonly Thing Hen = new(Topic.Animals, "hen", "la gallina");
    public static readonly Thing Hippo = new(Topic.Animals, "hippo", "el hipopótamo");
    public static readonly Thing Horse = new(Topic.Animals, "horse", "el caballo");
    public static readonly Thing Iguana = new(Topic.Animals, "iguana", "la iguana");
    public static readonly Thing Jellyfish = new(Topic.Animals, "jellyfish/jellyfish", "la medusa");
    public static readonly Thing Kangaroo = new(Topic.Animals, "kangaroo", "el canguro");
    public static readonly Thing Koala = new Thing(Topic.Animals, "koala", "el koala").Sitting(0x9E9E9E, 0xDDDDE2);
    /// <summary>
    /// This is the word used in Mexico, while Spain says "mariquita". Keep to one region when
    /// adding words, as "el zorrillo" for the skunk is likewise American Spanish.
    /// </summary>
    public static readonly Thing Ladybug = new(Topic.Animals, "ladybug", "la catarina");
    public static readonly Thing Leopard = new(Topic.Animals, "leopard", "el leopardo");
    /// <summary>
    /// The tail has a colour of its own, darker than the two others. It is passed by name, which
    /// tells it apart from the two colours before it.
    /// </summary>
    public static readonly Thing Lion = new Thing(Topic.Animals, "lion", "el león").Sitting(
        0xFFC107,
        0xFFE08A,
        tail: 0x895C50
    );
    public static readonly Thing Llama = new(Topic.Animals, "llama", "la llama");
    public static readonly Thing Lobster = new(Topic.Animals, "lobster", "la langosta");
    public static readonly Thing Monkey = new(Topic.Animals, "monkey", "el mono");
    public static readonly Thing Moose = new Thing(Topic.Animals, "moose/moose", "el alce").Sitting(0x6D4C41, 0x8D6E63);
    public static readonly Thing Mouse = new(Topic.Animals, "mouse/mice", "el ratón");
    public static readonly Thing Octopus = new(Topic.Animals, "octopus", "el pulpo");
    public static readonly Thing Orca = new(Topic.Animals, "orca", "la orca");
    public static readonly Thing Otter = new(Topic.Animals, "otter", "la nutria");
    public static readonly Thing Owl = new(Topic.Animals, "owl", "el búho");
    public static readonly Thing Ox = new(Topic.Animals, "ox/oxen", "el buey");
    /// <summary>
    /// The strongest contrast of the sitting animals, from a dark grey to nearly white.
    /// </summary>
    public static readonly Thing Panda = new Thing(Topic.Animals, "panda", "el panda").Sitting(0x4A4A4F, 0xFAFAFA);
    public static readonly Thing Parrot = new(Topic.Animals, "parrot", "el loro");
    public static readonly Thing Peacock = new(Topic.Animals, "peacock", "el pavo real");
    public static readonly Thing Penguin = new(Topic.Animals, "penguin", "el pingüino");
    public static readonly Thing Pig = new(Topic.Animals, "pig", "el cerdo");
    /// <summary>
    /// The English word may hold a space, while the field name joins its parts.
    /// </summary>
    public static readonly Thing PolarBear = new Thing(Topic.Animals, "polar bear", "el oso polar").Sitting(
        0xE3F4FC,
        0xFFFFFF
    );
    public static readonly Thing Rabbit = new(Topic.Animals, "rabbit", "el conejo");
    public static readonly Thing Raccoon = new(Topic.Animals, "raccoon", "el mapache");
    public static readonly Thing Ram = new(Topic.Animals, "ram", "el carnero");
    public static readonly Thing Rat = new(Topic.Animals, "rat", "la rata");
    public static readonly Thing Rhino = new(Topic.Animals, "rhino", "el rinoceronte");
    public static readonly Thing Rooster = new(Topic.Animals, "rooster", "el gallo");
    public static readonly Thing Seal = new(Topic.Animals, "seal", "la foca");
    public static readonly Thing Shark = new(Topic.Animals, "shark", "el tiburón");
    public static readonly Thing Sheep = new(Topic.Animals, "sheep/sheep", "la oveja");
    public static readonly Thing Skunk = new(Topic.Animals, "skunk", "el zorrillo");
    public static readonly Thing Sloth = new(Topic.Animals, "sloth", "el perezoso");
    public static readonly Thing Snail = new(Topic.Animals, "snail", "el caracol");
    public static readonly Thing Snake = new(Topic.Animals, "snake", "la serpiente");
    public static readonly Thing Spider = new(Topic.Animals, "spider", "la araña");
    public static readonly Thing Squid = new(Topic.Animals, "squid/squid", "el calamar");
    public static readonly Thing Squirrel = new(Topic.Animals, "squirrel", "la ardilla");
    public static readonly Thing Starfish = new(Topic.Animals, "starfish/starfish", "la estrella de mar");
    public static readonly Thing Swan = new(Topic.Animals, "swan", "el cisne");
    public static readonly Thing Tiger = new(Topic.Animals, "tiger", "el tigre");
    /// <summary>
    /// The plural repeats the whole phrase, not just its last word.
    /// </summary>
    public static readonly Thing TropicalFish = new(Topic.Animals, "tropical fish/tropical fish", "el pez tropical");
    public static readonly Thing Turkey = new(Topic.Animals, "turkey", "el pavo");
    public static readonly Thing Turtle = new(Topic.Animals, "turtle", "la tortuga");
    public static readonly Thing Whale = new(Topic.Animals, "whale", "la ballena");
    /// <summary>
    /// The tail repeats the second colour, so change the two together if they are to match.
    /// </summary>
    public static readonly Thing Wolf = new Thing(Topic.Animals, "wolf/wolves", "el lobo").Sitting(
        0x9E9E9E,
        0xE0E0E0,
        tail: 0xE0E0E0
    );
    public static readonly Thing Worm = new(Topic.Animals, "worm", "el gusano");
    /// <summary>
    /// The Spanish plural is spelled out because the usual ending after a consonant would make it
    /// "yakes".
    /// </summary>
    public static readonly Thing Yak = new(Topic.Animals, "yak", "el yak/yaks");
    public static readonly Thing Zebra = new(Topic.Animals, "zebra", "la cebra");
}
