namespace Tembra.Games.Challenge.Game556;

/// <summary>Takes a moment to come back to its size.</summary>
public sealed class Game_556_PulseAnimation : CurvePulse
{
    private const double ReturnTime = 0.25;

    protected override Task ComeToRest() => Follow(pulseObject!.Scale, m_startSize, ReturnTime);
}
