/*
 * Adds the pictures of body parts to the static class Pictures, one shared Thing per field, built
 * once when the class is initialised. Each pairs the topic with an English and a Spanish name.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Arm = new(Topic.Body, "arm", "el brazo");
    public static readonly Thing Brain = new(Topic.Body, "brain", "el cerebro");
    public static readonly Thing Ear = new(Topic.Body, "ear", "la oreja");
    public static readonly Thing Eye = new(Topic.Body, "eye", "el ojo");
    public static readonly Thing Finger = new(Topic.Body, "finger", "el dedo");
    public static readonly Thing Fingernail = new(Topic.Body, "fingernail", "la uña");
    /// <summary>
    /// The slash parts singular from plural, for words that don't just add an s: one foot, two
    /// feet. Hand and the like give the singular alone.
    /// </summary>
    public static readonly Thing Foot = new(Topic.Body, "foot/feet", "el pie");
    /// <summary>
    /// The leading "some" takes the place of a/an, because the picture shows several footprints.
    /// </summary>
    public static readonly Thing Footprints = new(Topic.Body, "some footprints", "las huellas");
    public static readonly Thing Hand = new(Topic.Body, "hand", "la mano");
    public static readonly Thing Heart = new(Topic.Body, "heart", "el corazón");
    public static readonly Thing Leg = new(Topic.Body, "leg", "la pierna");
    public static readonly Thing Mouth = new(Topic.Body, "mouth", "la boca");
    public static readonly Thing Nose = new(Topic.Body, "nose", "la nariz");
    public static readonly Thing Thumb = new(Topic.Body, "thumb", "el pulgar");
    public static readonly Thing Tongue = new(Topic.Body, "tongue", "la lengua");
    public static readonly Thing Tooth = new(Topic.Body, "tooth/teeth", "el diente");
}
