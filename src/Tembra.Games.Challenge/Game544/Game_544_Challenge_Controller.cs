namespace Tembra.Games.Challenge.Game544;

/// <summary>A right tap is rewarded while its feedback waits. The avatar faces the child, but does not cheer.</summary>
public class Game_544_Challenge_Controller : QuietSkipController
{
    protected override double CorrectHold => UsualHold;
    protected override double GiveUpDelay => 0;

    public override void Celebrate() => ShowFrontAvatar();
}
