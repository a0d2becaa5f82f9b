namespace Tembra.Games.Challenge.Game549;

/// <summary>Takes the intro one step further with each press.</summary>
public sealed class GreenButtonManager_Game_549 : Tappable
{
    /// <summary>The section that each press plays.</summary>
    public required IReadOnlyList<double> introGreenBtnJumpTime;

    /// <summary>The entry that was played last.</summary>
    private int _tapCount = -1;

    public required AudioClip greenBtnTapAudio
    {
        init => Sound = value;
    }

    public override bool IsOpen => _tapCount + 1 < introGreenBtnJumpTime.Count;

    public void IncrementTapCount(int count) => _tapCount = count;

    protected override void Act() =>
        World.Find<ChallengeController>()!.JumpToSpecificTime(introGreenBtnJumpTime[++_tapCount]);
}
