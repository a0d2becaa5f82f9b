namespace Tembra.Games.Guided.Sets.ThreePictures;

/// <summary>Three pictures stand over the options. Every challenge is recorded as passed.</summary>
public abstract class ThreePicturesController : GuidedController
{
    private static readonly PlayRules ThreePicturesRules = PlayRules.Framed with
    {
        Cheer = Cheer.Reward,
        Demonstration = Demonstration.Jumps,
        SkipFadeTime = 0.75,
    };

    public override PlayRules PlayRules => ThreePicturesRules;

    protected override void OnCorrect(Answer answer) => Resize(answer.Object, 1.1f, seconds: 0.3);
}
