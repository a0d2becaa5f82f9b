/*
 * Adds weather and things seen in the sky to Pictures. Many are masses without a countable
 * singular, so their English names start with "some" while the Spanish stays singular.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Cloud = new(Topic.Weather, "cloud", "la nube");
    public static readonly Thing Drop = new(Topic.Weather, "drop", "la gota");
    public static readonly Thing Fire = new(Topic.Weather, "some fire", "el fuego");
    /// <summary>
    /// Lightning can't be counted in English, but el rayo can, so the two languages differ in
    /// number here.
    /// </summary>
    public static readonly Thing Lightning = new(Topic.Weather, "some lightning", "el rayo");
    public static readonly Thing Moon = new(Topic.Weather, "moon", "la luna");
    public static readonly Thing Planet = new(Topic.Weather, "planet", "el planeta");
    public static readonly Thing Rain = new(Topic.Weather, "some rain", "la lluvia");
    public static readonly Thing Rainbow = new(Topic.Weather, "rainbow", "el arcoíris");
    public static readonly Thing Snow = new(Topic.Weather, "some snow", "la nieve");
    public static readonly Thing Snowflake = new(Topic.Weather, "snowflake", "el copo de nieve");
    /// <summary>
    /// The plural snowmen changes its vowel and is written out. In Spanish the first noun changes,
    /// muñecos de nieve, which needs no slash.
    /// </summary>
    public static readonly Thing Snowman = new(Topic.Weather, "snowman/snowmen", "el muñeco de nieve", Posture.Stands);
    public static readonly Thing Star = new(Topic.Weather, "star", "la estrella");
    public static readonly Thing Storm = new(Topic.Weather, "storm", "la tormenta");
    public static readonly Thing Sun = new(Topic.Weather, "sun", "el sol");
    /// <summary>
    /// Adds es in the plural, like volcano.
    /// </summary>
    public static readonly Thing Tornado = new(Topic.Weather, "tornado/tornadoes", "el tornado");
    public static readonly Thing Wind = new(Topic.Weather, "some wind", "el viento");
}
