/*
 * Adds faces showing feelings to Pictures. Each English name ends in "face" and each Spanish one
 * starts with "la cara", so the describing word follows the noun and takes the feminine form, as
 * in cansada or preocupada. A new face should keep that agreement.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing AngryFace = new(Topic.Feelings, "angry face", "la cara enojada");
    public static readonly Thing CalmFace = new(Topic.Feelings, "calm face", "la cara tranquila");
    /// <summary>
    /// Here the describing part is a phrase, "con frío", which stays as it is in the plural, while
    /// cara becomes caras. The whole plural is written after the slash, without an article.
    /// </summary>
    public static readonly Thing ColdFace = new(Topic.Feelings, "cold face", "la cara con frío/caras con frío");
    public static readonly Thing ConfusedFace = new(Topic.Feelings, "confused face", "la cara confundida");
    public static readonly Thing CryingFace = new(Topic.Feelings, "crying face", "la cara llorosa");
    public static readonly Thing ExcitedFace = new(Topic.Feelings, "excited face", "la cara emocionada");
    public static readonly Thing HappyFace = new(Topic.Feelings, "happy face", "la cara feliz");
    /// <summary>
    /// Written out for the same reason as the cold face: one cara con calor, two caras con calor.
    /// </summary>
    public static readonly Thing HotFace = new(Topic.Feelings, "hot face", "la cara con calor/caras con calor");
    public static readonly Thing LovingFace = new(Topic.Feelings, "loving face", "la cara cariñosa");
    public static readonly Thing SadFace = new(Topic.Feelings, "sad face", "la cara triste");
    public static readonly Thing ScaredFace = new(Topic.Feelings, "scared face", "la cara asustada");
    public static readonly Thing SickFace = new(Topic.Feelings, "sick face", "la cara enferma");
    public static readonly Thing SillyFace = new(Topic.Feelings, "silly face", "la cara graciosa");
    public static readonly Thing SleepyFace = new(Topic.Feelings, "sleepy face", "la cara dormida");
    public static readonly Thing SurprisedFace = new(Topic.Feelings, "surprised face", "la cara sorprendida");
    public static readonly Thing TiredFace = new(Topic.Feelings, "tired face", "la cara cansada");
    public static readonly Thing WorriedFace = new(Topic.Feelings, "worried face", "la cara preocupada");
}
