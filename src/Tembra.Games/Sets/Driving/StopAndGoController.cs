namespace Tembra.Games.Sets.Driving;

/// <summary>A vehicle obeys a light. Nothing prompts an idle child: the challenge simply times out.</summary>
public abstract class StopAndGoController : ChallengeController
{
    public const int Challenges = 10;
    public const string RedHighlight = "Red_Highlight";
    public const string GreenHighlight = "Green_Highlight";
    public const string GroundStop = "GroundStop";

    protected static readonly PlayRules StopAndGoRules = PlayRules.Plain with
    {
        WrongAnswers = WrongAnswerRule.FailsUncounted,
    };

    public override PlayRules PlayRules => StopAndGoRules;

    protected override void OnUpdate()
    {
        if (IsWaiting && IdleTime > Rules.maxDurationForChallenge)
            TimeOut();
    }
}
