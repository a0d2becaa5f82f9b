namespace Tembra.Games.Guided.Game356;

/// <summary>The book, which takes a tap only while the game waits for one.</summary>
public sealed class GP_Game_356InteractionManager(GP_Game_356ChallengeController ccGp356) : Tappable
{
    public override bool IsOpen => ccGp356.StartIntroTimer;

    protected override void Act() => ccGp356.PressedOnBook();
}
