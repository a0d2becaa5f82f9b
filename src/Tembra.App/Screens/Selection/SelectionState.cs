/*
 * Carries what the picture screens share: the timeout, the keys, the back button and the page
 * itself. A subclass first calls the base OnStateEnter, then either moves on to another state or
 * calls OfferBack as needed and Show with its choices. Show builds the whole page around a
 * TilePages, puts the focus on a tile and plays the prompt. Leaving the state stops that audio, so
 * it does not run on into the next screen.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Backdrops;
using Tembra.Art.Speech;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Selection;

/// <summary>
/// A screen of pictures from which children choose, on the title's meadow and with the gear at hand. It says what to
/// do. Left alone, it returns to the title.
/// </summary>
public abstract class SelectionState : BaseState
{
    private const int TimeOutMinutes = 2;
    private const float HeaderHeight = 112;
    private const float CornerButtonRoom = 140;

    /// <summary>The title's, without the flowers that would stand behind the footer.</summary>
    private static readonly Backdrop Meadow = new("Meadow to choose on", Setting.Meadow.Place with { Near = _ => { } });

    /// <summary>
    /// What the header, the footer and the side padding in Show leave free. The tiles are sized
    /// from this and not from the finished layout, so a change to those measures has to be made in
    /// both places.
    /// </summary>
    private static readonly Vector2 TileRoom = new(
        Screen.Width - 2 * Space.Wide,
        Screen.Height - HeaderHeight - FooterState.Thickness - Space.Small
    );

    public override bool IsForChildren => true;

    /// <summary>
    /// Looked up in the page on each call, so there is no tile to find until Show has built the
    /// grid.
    /// </summary>
    public override Control? FirstFocus => Page.Find<TileGrid>()?.Find<Control>();

    /// <summary>
    /// With nobody signed in, an empty Teacher spares the callers a null test. It is a new one on
    /// each call, so anything written to it is lost.
    /// </summary>
    protected static Teacher Account => dataController.user ?? new Teacher();

    protected static bool IsRosterChild => Account is { role: UserRole.Child, is_roster: true };

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        TimeOutAfter(TimeOutMinutes, OnInteractionTimeOut);
    }

    public override void OnStateExit()
    {
        base.OnStateExit();
        controller.StopAudio();
    }

    public override void OnControlKey() => PageActions.ToggleGear();

    public override void OnBackKey()
    {
        // The key does no more than the button on the screen: where OfferBack has hidden that, it
        // just closes the gear.
        PageActions.CloseGear();
        if (controller.backButton.Visible)
            controller.backButton.Click();
    }

    /// <summary>
    /// The button belongs to the controller and not to this page, so its action is replaced
    /// together with its visibility.
    /// </summary>
    protected static void OfferBack(bool offered, Action goBack) =>
        (controller.backButton.Visible, controller.backButton.Clicked) = (offered, goBack);

    protected virtual void OnInteractionTimeOut() => controller.GoToSplashAnimationState();

    protected void Show(string title, Line prompt, IEnumerable<TileGrid.Choice> choices, string note = "")
    {
        // The callers pass a lazy query. Listing it once keeps the count and the tiles from each
        // building the choices, pictures included, all over again.
        var offered = choices.ToList();
        if (offered.Count == 0)
            note = "Nobody can play here yet. A child needs a photo, which a grown-up can add through the gear.";

        controller.settingsButton.Active = true;
        Page.Children =
        [
            new Image(Meadow.Still),
            new Column
            {
                Padding = new(Space.Wide, 0, Space.Wide, FooterState.Thickness),
                Children =
                [
                    new Label(title, TypeScale.Display.Centered() with { Size = 42 })
                    {
                        Height = HeaderHeight,
                        Padding = new(CornerButtonRoom, 0),
                        MaxLines = 1,
                    },
                    new Notice(Tone.Warning) { Text = note, AlignSelf = Align.Center },
                    new TilePages(offered, TileRoom) { Grow = 1 },
                ],
            },
        ];
        // Has to follow the new Children, because FirstFocus searches the page for the grid.
        Focus.Select(FirstFocus);
        if (offered.Count > 0)
            controller.PlayAudio(Voice.Clip(prompt, Language.English));
    }
}
