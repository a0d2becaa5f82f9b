namespace Tembra.Games.Challenge.Shared;

/// <summary>The games in which a right tap brings a reward while its feedback waits, and a skip only fades the options.</summary>
public abstract class RewardHoldController : ChallengeTapController
{
    protected override bool RewardsRightTap => true;
    protected override double CorrectHold => UsualHold;
    protected override bool PlaysSkipSection => false;
}
