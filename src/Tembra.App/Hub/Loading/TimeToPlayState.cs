/*
 * Shows the child named by the arguments and waits for Play, the back button or the time-out. Play
 * marks the child as playing through dataController and then opens the loading screen, which looks
 * up the login child itself. Back returns to the dashboard.
 */
using Tembra.Art.Children;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Hub.Loading;

/// <summary>
/// The adult's last screen before handing the device over: the chosen child's picture and a play button.
/// </summary>
[ScreenOf(UIState.timeToPlayState)]
public sealed class TimeToPlayState : BaseState<ChildArguments>
{
    private const int TimeOutMinutes = 2;
    private const float PictureSize = 260;

    private readonly Button playButton = new PrimaryButton("Play", Icons.Play) { Height = 72 };

    public override Control FirstFocus => playButton;

    /// <summary>
    /// Looked up afresh on each use, so it can be null when no user is loaded or the id is not
    /// found. Each use here has to allow for that.
    /// </summary>
    private Child? curChild => dataController.user?.getChild(Arguments.ChildId);

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        // Without a photo, a drawn face with the starter wardrobe takes its place, so the card is
        // never without a picture.
        var childImage = new Image(PlayingChild.PhotoOf(curChild) ?? ChildPortrait.Face(Wardrobe.Starter))
        {
            Width = PictureSize,
            Height = PictureSize,
            Radius = Space.Round,
            Fit = ImageFit.Cover,
            AlignSelf = Align.Center,
            Background = new Box(Shades.PrimarySoft, Space.Round),
        };
        Page.Children =
        [
            new Card
            {
                Width = 460,
                Anchor = Anchor.Center,
                Children =
                [
                    new Label("Time to play!", TypeScale.Display.Centered()),
                    childImage,
                    new Label(curChild?.first_name ?? "", TypeScale.Title.Centered()) { MaxLines = 1 },
                    playButton,
                ],
            },
        ];
        playButton.Clicked = Play;
        (controller.backButton.Visible, controller.backButton.Clicked) = (true, OnBackKey);
        TimeOutAfter(TimeOutMinutes, PlayingChild.TimeOut);
    }

    public override void OnBackKey() => controller.GoToDashboardState();

    private void Play()
    {
        // BeginPlay must come before the change of screen. If the child cannot be found, only an
        // error is logged and the loading screen opens all the same.
        if (curChild is { } child)
            dataController.BeginPlay(child.id);
        else
            Settings.DebugLog("curChild is null", Settings.DEBUG_ERROR);
        controller.GoToChildLoadingState();
    }
}
