namespace Tembra.Games.Challenge.Game315;

/// <summary>
/// The wind brings an unanswered row back a few times, just before its last cloud would end the challenge.
/// </summary>
internal sealed class Circling : Component
{
    /// <summary>Just off the stage, to either side.</summary>
    public const float Edge = 9.4f;

    private const int Passes = 4;

    private int challenge;
    private int pass;

    public required Game_315_2A_ChallangeController Game { get; init; }

    protected override void OnLateUpdate()
    {
        if (challenge != Game.ChallengeId)
            (challenge, pass) = (Game.ChallengeId, 1);
        var isSettled = Game.CorrectAnswerGiven || Game.WrongAnswered_3_Times;
        if (isSettled || pass == Passes || Game.Options[^1].interactionObject.Position.X > -Edge)
            return;
        pass++;
        Game.LineUpClouds();
    }
}
