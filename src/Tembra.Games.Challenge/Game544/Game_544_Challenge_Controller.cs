namespace Tembra.Games.Challenge.Game544;

/// <summary>A right tap is rewarded while its feedback waits. The avatar faces the child, but does not cheer.</summary>
public class Game_544_Challenge_Controller : QuietSkipController
{
    protected static readonly PlayRules Game544Rules = PlayRules.QuietSkip with
    {
        CorrectHold = PlayRules.UsualHold,
        GiveUpDelay = 0,
    };

    public override PlayRules PlayRules => Game544Rules;

    public override void Celebrate() => ShowFrontAvatar();
}
