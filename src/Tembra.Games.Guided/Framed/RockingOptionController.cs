namespace Tembra.Games.Guided.Framed;

/// <summary>
/// A framed game with two speakers, in which one option rocks to draw the eye. Every skip is a success, and only a
/// mistake that carries a penalty counts towards one.
/// </summary>
public abstract class RockingOptionController : FramedTapController
{
    protected const double OptionFadeTime = 0.4;

    public override PlayRules PlayRules => PlayRules.Rocking;

    protected IEnumerable<OptionDataContainer> CorrectOptions => Options.Where(option => option.IsCorrect);

    /// <summary>Hands the voice to the opening speaker (0) or to the one who asks the questions (1).</summary>
    public void ChangeMouthSprite(int mouthId)
    {
        if (mouthId is 0 or 1)
            LipSync.ChangeMouthSprite(mouthId == 0 ? firstMoutResolver : secondMoutResolver);
    }

    public void ResetRotation() => Wiggles.StopAll();

    public void WiggleOptions(int optionId) => OptionWiggle(optionId);

    public override void FadeInAllOptions() => FadeEverySprite(Options, 1, OptionFadeTime);

    protected override void OnAnswer(Answer answer) => ResetRotation();
}
