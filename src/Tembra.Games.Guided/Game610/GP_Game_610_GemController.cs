namespace Tembra.Games.Guided.Game610;

/// <summary>A gem that rocks from one press to the next, which helps a child keep count.</summary>
public sealed class GP_Game_610_GemController : Component, IKeyboardTarget
{
    private Wiggler? wiggler;
    private bool iswiggling;

    private Wiggler Wiggles => wiggler ??= new Wiggler(this);

    public void Press()
    {
        StaticGameValues.StampTouch();
        if (iswiggling)
            StopInfiniteWiggle();
        else
            InfiniteWiggle();
    }

    public void StopInfiniteWiggle()
    {
        iswiggling = false;
        Wiggles.StopAll();
    }

    protected override void OnPress() => Press();

    private void InfiniteWiggle()
    {
        iswiggling = true;
        Wiggles.Rock(Owner);
    }
}
