namespace Tembra.Games.Challenge.Game248;

/// <summary>
/// A hand points along the options after the game's first question, and fades away at the first answer.
/// </summary>
public sealed class Game_248_ChallangeController : ChallengeController
{
    public const string PointTrigger = "Point";
    public const string RestTrigger = "Default";

    private const double FadeInTime = 0.35;
    private const double FadeOutTime = 0.75;

    /// <summary>Its parent moves it.</summary>
    public required SceneObject hand;

    private int questionsAsked;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    protected override void OnQuestionAsked(int challenge)
    {
        if (questionsAsked++ == 0)
            MoveHand(PointTrigger, 1, FadeInTime);
    }

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        MoveHand(RestTrigger, 0, FadeOutTime);
        base.CheckForCorrectAnswer(itemSeqId);
    }

    private void MoveHand(string trigger, float alpha, double seconds)
    {
        hand.Parent!.Require<Animator>().SetTrigger(trigger);
        Fade(hand, alpha, seconds);
    }
}
