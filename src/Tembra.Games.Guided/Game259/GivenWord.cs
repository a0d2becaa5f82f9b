namespace Tembra.Games.Guided.Game259;

/// <summary>The host's card is no answer, but a child may pull it to the word that rhymes with it.</summary>
internal sealed class GivenWord(StagedRound round) : Component
{
    private bool isHeld;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isHeld = Owner.Picture().Bounds.Contains(Pointer.Position);
        if (!Pointer.WentUp || !isHeld)
            return;
        isHeld = false;
        var rhyme = round.Right.Object;
        if (rhyme.Get<HitArea>()?.Contains(Pointer.Position) == true)
            rhyme.Require<InteractionManager>().Tap();
    }
}
