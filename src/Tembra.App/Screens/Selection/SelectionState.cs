using Tembra.App.Screens.Pages;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Selection;

/// <summary>A screen of pictures to choose from, with the gear at hand. Left alone, it returns to the title.</summary>
public abstract class SelectionState : BaseState
{
    private const int TimeOutMinutes = 2;
    private const float HeaderHeight = 112;
    private const float CornerButtonRoom = 140;

    public override Control? FirstFocus => Page.Find<TileGrid>()?.Find<Control>();

    protected static Teacher Account => dataController.user ?? new Teacher();

    protected static bool IsRosterChild => Account is { role: UserRole.Child, is_roster: true };

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        TimeOutAfter(TimeOutMinutes, OnInteractionTimeOut);
    }

    public override void OnControlKey() => PageActions.ToggleGear();

    public override void OnBackKey()
    {
        PageActions.CloseGear();
        if (controller.backButton.Visible)
            controller.backButton.Click();
    }

    protected static void OfferBack(bool offered, Action goBack) =>
        (controller.backButton.Visible, controller.backButton.Clicked) = (offered, goBack);

    protected virtual void OnInteractionTimeOut() => controller.GoToSplashAnimationState();

    protected void Show(string title, TileGrid tiles, string note = "")
    {
        if (tiles.Children.Count == 0)
            note = "Nobody can play here yet. A child needs a photo, which a grown-up can add through the gear.";

        controller.settingsButton.Active = true;
        Page.Children =
        [
            new Column
            {
                Padding = new(0, 0, 0, FooterState.Thickness),
                Children =
                [
                    new Label(title, TypeScale.Display.Centered() with { Size = 42 })
                    {
                        Height = HeaderHeight,
                        Padding = new(CornerButtonRoom, 0),
                        MaxLines = 1,
                    },
                    new Notice(Tone.Warning) { Text = note, AlignSelf = Align.Center },
                    new Scroller { Grow = 1, Children = [tiles] },
                ],
            },
        ];
        Focus.Select(FirstFocus);
    }
}
