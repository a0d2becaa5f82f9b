/*
 * Fades the heat and starts the sweat when the scene's timeline signals it, and enlarges the
 * option of a right answer.
 */
namespace Tembra.Games.Challenge.Game397;

/// <summary>A right answer grows. An idle child is prompted once, and then waited for.</summary>
public sealed class Game397ChallengeController : ChallengeController
{
    private const double GrowTime = 0.5;
    private const float Grown = 1.1f;
    private const double FadeTime = 0.25;

    public required SceneObject[] sweat;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    public void SweatAnimator()
    {
        foreach (var drop in sweat)
            drop.Active = drop.Require<Animator>().Enabled = true;
    }

    public void FadeInSpecificSprite(SceneObject thing) => Fade(thing, 1, FadeTime);

    /// <summary>
    /// Stops at the effect manager's fadeValue, which need not be zero.
    /// </summary>
    public void FadeOutSpecificSprite(SceneObject thing) => Fade(thing, effectManagerInstance.fadeValue, FadeTime);

    /// <summary>
    /// Left empty so that the base class does nothing more when time runs out.
    /// </summary>
    protected override void TimeOut() { }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        // Undoes the growth to 1.1 from OnCorrect, should the same object serve again.
        option.interactionObject.Scale = Vector2.One;
    }

    protected override void OnCorrect(Answer answer) =>
        StartRoutine(() => Growth.ScaleObject(answer.Object, GrowTime, Grown));
}
