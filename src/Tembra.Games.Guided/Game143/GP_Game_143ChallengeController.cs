/*
 * Controls a game in which a bird hovers above the nests and the options have shadows of their
 * own. The scene uses FadeInOptionSpritesNew to reveal the options.
 */
namespace Tembra.Games.Guided.Game143;

/// <summary>A bird flutters over options that are made of many pictures. Only the third wrong tap is sounded.</summary>
public sealed class GP_Game_143ChallengeController : GuidedController
{
    public const string Shadow = "Shadow";
    private const float ShadowAlpha = 0.35f;
    private const double ShadowTime = 0.5;

    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkles;
    public required SceneObject birdAnim;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = 0.75,
        };

    /// <summary>
    /// The shadows get a fade of their own after the common one, so they end at 0.35 and not fully
    /// opaque. Each option needs a part named Shadow.
    /// </summary>
    public void FadeInOptionSpritesNew()
    {
        FadeInAllOptionSprites();
        foreach (var option in Options)
            Fade(option.interactionObject.Part(Shadow), ShadowAlpha, ShadowTime);
    }

    protected override void SparkleFor(Answer answer) => sparkles[answer.Index].Play();

    protected override void PlayWrongSound(Answer answer) { }

    protected override void OnLost(int challenge)
    {
        // The bird stops hovering here; the scene's preparation of a round turns its animator on
        // again.
        birdAnim.Require<Animator>().Enabled = false;
        audioManagerInstance.PlaySfxAudios(false);
    }
}
