namespace Tembra.Games.Challenge.Game179;

/// <summary>
/// A drag game whose options come by their visibility flags alone, and whose time-out places the right one.
/// </summary>
public sealed class Game_179_ChallengeController : ChallengeController
{
    private const double OptionsDelay = 0.05;

    public override void StartChallenge() =>
        Run(async () =>
        {
            JumpToSpecificTime(Times.challangeStartTime);
            await WaitForSecondAsync(OptionsDelay);
            ResetInteractionOptionTapValue();
            uniChallengeViewInstance.SetOptionVisibilityState();
        });
}
