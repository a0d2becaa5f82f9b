namespace Tembra.Games.Guided.Game610;

/// <summary>A gem that rocks from one press to the next, which helps a child keep count.</summary>
public sealed class GP_Game_610_GemController : Component, IKeyboardTarget
{
    private Wiggler Wiggles => field ??= new(this);

    public void Press() => Wiggles.Toggle(Owner);

    public void StopInfiniteWiggle() => Wiggles.StopAll();

    protected override void OnPress() => Press();
}
