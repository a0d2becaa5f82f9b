namespace Tembra.Games.Challenge.Game026;

/// <summary>The music stops as the ending begins.</summary>
public sealed class Game_026_OverrideScript : ChallengeController
{
    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        audioManagerInstance.mainCameraAudio?.Stop();
    }
}
