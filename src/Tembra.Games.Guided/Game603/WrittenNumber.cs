namespace Tembra.Games.Guided.Game603;

/// <summary>A digit in its box, which the child can carry to another one or take out again.</summary>
public sealed class WrittenNumber : LoosePiece
{
    private Override_GP_Game_603_ChallengeController Game =>
        field ??= World.Find<Override_GP_Game_603_ChallengeController>()!;

    public override bool CanBeDragged => Game.LetsTakeUp(Owner);

    protected override void OnPickUp() => Game.TakeUp(Owner);

    protected override bool Deliver()
    {
        Game.LetGo(Owner);
        return false;
    }
}
