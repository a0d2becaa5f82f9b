namespace Tembra.Games.Challenge.Game624;

/// <summary>A part of a book. It takes taps while answers are awaited and the book is at rest.</summary>
public abstract class BookTap : Tappable
{
    public override bool IsOpen => StaticGameValues.CanClickGameOptions && !Game.BookTransitionRegionActive;

    protected Game_624_ChallangeController Game => field ??= World.Find<Game_624_ChallangeController>()!;
}

/// <summary>One of the two small books, which a tap chooses, or the closed big one, which a tap opens.</summary>
public sealed class Game_624_Red_PurpleBookInteraction : BookTap
{
    private const double FadeTime = 0.25;

    public override bool IsOpen => IsAwaitedByIntro || base.IsOpen;

    private bool IsAwaitedByIntro => Game.IntroBookInteractionBool && Owner == Game.ClosedBook;

    protected override void Act()
    {
        if (IsAwaitedByIntro)
        {
            Game.IntroBookInteraction();
            return;
        }
        Game.CanClickBookRegions = true;
        if (Owner == Game.ClosedBook)
            Game.ActiveBookPageIndexNumber++;
        else
            Choose(isRed: Owner == Game.RedBook);
        Game.Red_PurpleBookClicked(Owner);
    }

    private void Choose(bool isRed)
    {
        (Game.RedBookRegionActive, Game.BlueBookRegionActive, Game.ActiveBookPageIndexNumber) = (isRed, !isRed, 0);
        Game.FadeSprites(Owner, FadeTime, Game_624_ChallangeController.Dim);
        Game.FadeSprites(isRed ? Game.BlueBook : Game.RedBook, FadeTime, 1);
    }
}

/// <summary>A half of the open book: the left one turns back, and the right one on.</summary>
public sealed class Game_624_LeftRightPageInteraction : BookTap
{
    public override bool IsOpen => base.IsOpen && Game.CanClickBookRegions;

    protected override void Act()
    {
        Game.ActiveBookPageIndexNumber += Owner == Game.LeftPage ? -1 : 1;
        Game.PagesClicked(Owner);
    }
}

/// <summary>The words of a page, which a tap has read aloud.</summary>
public sealed class Game_624_PageTextInteraction : BookTap
{
    public override bool IsOpen => base.IsOpen && Game.CanClickBookRegions;

    protected override void Act() => Game.PageTextClicked();
}

/// <summary>The focus reaches each part of a book just when a tap would.</summary>
public sealed class Game_624_KeyboardAccessibility : StageKeyboard
{
    public void UpdateBorderMethod() => UpdateBorders();
}
