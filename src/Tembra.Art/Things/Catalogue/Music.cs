/*
 * Adds instruments and other sources of sound to Pictures, all under Topic.Music. Those that don't
 * pass a posture take the constructor's default.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Bell = new(Topic.Music, "bell", "la campana");
    public static readonly Thing Drum = new(Topic.Music, "drum", "el tambor");
    public static readonly Thing Flute = new(Topic.Music, "flute", "la flauta");
    public static readonly Thing Guitar = new(Topic.Music, "guitar", "la guitarra");
    /// <summary>
    /// Arpa is feminine but takes "el" before its stressed a; the plural is las arpas. The article
    /// alone doesn't show the gender here.
    /// </summary>
    public static readonly Thing Harp = new(Topic.Music, "harp", "el arpa", Posture.Stands);
    public static readonly Thing Maracas = new(Topic.Music, "some maracas", "las maracas");
    public static readonly Thing Microphone = new(Topic.Music, "microphone", "el micrófono");
    public static readonly Thing Note = new(Topic.Music, "note", "la nota");
    public static readonly Thing Piano = new(Topic.Music, "piano", "el piano");
    /// <summary>
    /// Feminine despite its final o, so the gender can't be guessed from the ending either.
    /// </summary>
    public static readonly Thing Radio = new(Topic.Music, "radio", "la radio");
    public static readonly Thing Trumpet = new(Topic.Music, "trumpet", "la trompeta");
    public static readonly Thing Violin = new(Topic.Music, "violin", "el violín");
    public static readonly Thing Xylophone = new(Topic.Music, "xylophone", "el xilófono");
}
