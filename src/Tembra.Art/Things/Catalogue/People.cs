/*
 * Adds people, by age, family or job, to Pictures. English job names say nothing of gender, but
 * the Spanish ones must choose, so each fits one figure: la doctora, el enfermero. Changing a
 * drawing from a man to a woman, or back, means changing the Spanish name with it.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    /// <summary>
    /// Artista has one form for both genders, so the article alone says that this is a woman.
    /// </summary>
    public static readonly Thing Artist = new(Topic.People, "artist", "la artista");
    public static readonly Thing Astronaut = new(Topic.People, "astronaut", "el astronauta");
    public static readonly Thing Baby = new(Topic.People, "baby", "el bebé");
    public static readonly Thing Boy = new(Topic.People, "boy", "el niño");
    /// <summary>
    /// Albañil keeps its form too, and "la" does all the work of marking the gender.
    /// </summary>
    public static readonly Thing Builder = new(Topic.People, "builder", "la albañil");
    public static readonly Thing Cook = new(Topic.People, "cook", "el cocinero");
    public static readonly Thing Doctor = new(Topic.People, "doctor", "la doctora");
    public static readonly Thing Farmer = new(Topic.People, "farmer", "el granjero");
    public static readonly Thing Firefighter = new(Topic.People, "firefighter", "el bombero");
    public static readonly Thing Girl = new(Topic.People, "girl", "la niña");
    public static readonly Thing Grandma = new(Topic.People, "grandma", "la abuela");
    public static readonly Thing Grandpa = new(Topic.People, "grandpa", "el abuelo");
    /// <summary>
    /// The vowel changes in the English plural, men, while the Spanish hombre is regular.
    /// </summary>
    public static readonly Thing Man = new(Topic.People, "man/men", "el hombre");
    public static readonly Thing Mechanic = new(Topic.People, "mechanic", "la mecánica");
    public static readonly Thing Nurse = new(Topic.People, "nurse", "el enfermero");
    public static readonly Thing Pilot = new(Topic.People, "pilot", "el piloto");
    public static readonly Thing PoliceOfficer = new(Topic.People, "police officer", "el policía");
    public static readonly Thing Scientist = new(Topic.People, "scientist", "la científica");
    public static readonly Thing Singer = new(Topic.People, "singer", "el cantante");
    public static readonly Thing Teacher = new(Topic.People, "teacher", "la maestra");
    public static readonly Thing Woman = new(Topic.People, "woman/women", "la mujer");
}
