/*
 * Runs the effects on the tapped option and the wait for the alien at the end. A right answer
 * swells at once in OnCorrect, and the scene later signals PlayPoofAnim to remove it.
 * TakeInputForAlien and JumptoEndAnim are a pair: the first pauses the timeline and opens the
 * alien to taps, the second closes it and jumps to endJumpTime.
 */
namespace Tembra.Games.Challenge.Game501;

/// <summary>The right cloud swells and then goes in a poof. The game ends when the child taps an alien.</summary>
public sealed class Game_501_ChallangeController : ChallengeTapController
{
    private const double EnlargeTime = 0.4;
    private const double FadeInTime = 0.5;
    private const double PoofLead = 0.2;
    private const double VanishTime = 0.1;

    public required Poof poof;
    public required SceneObject alien;

    /// <summary>The host, who takes no tap while the alien waits for one.</summary>
    public required Collider drPlimbo;

    /// <summary>The avatar, who takes none either.</summary>
    public required Collider buddy;

    public required double endJumpTime;
    public Vector2 oldScale = Vector2.One;
    public Vector2 enlargeScale = new(1.1f);

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            ThirdWrongAnswer = null,
        };

    public void FadeInNumberSprite()
    {
        // Enlarge leaves a right option at 1.1 of its size, so the scale is set back before the
        // options fade in.
        foreach (var option in Options)
            option.interactionObject.Scale = oldScale;
        FadeOptions(_ => true, FadeInTime, 1);
    }

    public void PlayPoofAnim()
    {
        var cloud = OptionObject(ansId);
        // The poof plays where the parent stands, so the option must have one.
        poof.PlayAt(cloud.Parent!.Position);
        After(PoofLead, () => Fade(cloud, 0, VanishTime));
    }

    public void WiggleClouds(SceneObject ObjToWiggle) => WiggleOption(ObjToWiggle);

    public void TakeInputForAlien()
    {
        PauseTimeline();
        (drPlimbo.Enabled, buddy.Enabled, alien.Require<Collider>().Enabled) = (false, false, true);
        WaitForAnswer();
    }

    public void JumptoEndAnim()
    {
        // Switched off before the jump, so that the alien takes no second tap while the finale
        // plays.
        alien.Require<Collider>().Enabled = false;
        SetVariablesBeforeAnswerCheck();
        JumpToSpecificTime(endJumpTime);
    }

    protected override void SparkleFor(Answer answer) => sparkle?.PlayAt(answer.Object.Parent!.Position);

    protected override void OnCorrect(Answer answer) => Enlarge(answer.Object);

    private void Enlarge(SceneObject cloud) => cloud.ScaleTo(enlargeScale, EnlargeTime).Ease(Ease.Linear);
}
