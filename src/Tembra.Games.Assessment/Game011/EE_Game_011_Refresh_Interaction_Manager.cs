namespace Tembra.Games.Assessment.Game011;

/// <summary>An option whose ice cracks under every tap, answer or not.</summary>
public sealed class EE_Game_011_Refresh_Interaction_Manager : GameOption<EE_Game_011_Refresh_ChallengeController>
{
    public override void Tap()
    {
        Game.Crack(Owner);
        base.Tap();
    }
}
