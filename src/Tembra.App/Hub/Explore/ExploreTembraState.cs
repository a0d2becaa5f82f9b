/*
 * Runs the explore screen as two panels stacked in one place, of which Show makes one visible: the
 * type chooser first, then the launcher. Both are built on entry around one shared choice object,
 * so what is picked in one is seen by the other. Starting a game saves that choice into Memory,
 * which hangs on dataController, and raises explore_game_mode. The next entry reads these two to
 * reopen the launcher where the adult left off. Back steps from launcher to chooser, and from the
 * chooser out to the admin or dashboard screen.
 */
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Hub.Explore;

/// <summary>Lets an adult browse the whole curriculum and play any game, with nothing recorded.</summary>
[ScreenOf(UIState.exploreTembraState)]
public sealed class ExploreTembraState : BaseState<ExploreState>
{
    /// <summary>
    /// Compared for equality with a running count, so the seventh tap opens the dressing room and
    /// an eighth does nothing.
    /// </summary>
    private const int TapsForDressingRoom = 7;
    private const float HiddenControlSize = 72;

    private ExploreChoice choice = null!;
    private ExploreTypeChooser experianceTypeHolder = null!;
    private ExploreLauncher experianceLauncher = null!;
    private int clicks;

    /// <summary>
    /// Depends on which panel is visible, so it is only right once Show has set both flags.
    /// </summary>
    public override Control FirstFocus =>
        experianceLauncher.Visible ? experianceLauncher.FirstFocus : experianceTypeHolder.coreButton;

    /// <summary>
    /// Created on first use and kept on dataController, so the saved choice does not depend on this
    /// screen's own fields.
    /// </summary>
    private static ExploreTembraUserInputData Memory => dataController.exploreTembraUserInput ??= new();

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        choice = new(ExploreTembraDataHelper.PrepareExploreTembraData());
        experianceTypeHolder = new(choice, OnClickExperienceButton);
        experianceLauncher = new(choice, OnClickPlayButton);
        Page.Children = [Layout()];
        (controller.backButton.Visible, controller.backButton.Clicked) = (true, OnCLickBackButton);
        TimeOutAfter(IdleMinutes, OnInteractionTimeOut);

        // Both signs are needed: the mode flag alone stays up after stepping back to the chooser,
        // while an empty domain means no choice was saved. It must be read before the reset below.
        var returnsFromGame = dataController.explore_game_mode && Memory.domain != "";
        if (returnsFromGame)
            choice.RestoreFrom(Memory);
        // Cleared after the restore, so that one saved choice reopens the launcher once only.
        Memory.Reset();
        Show(launcher: returnsFromGame);
    }

    public override void OnBackKey() => OnCLickBackButton();

    private void OnCLickBackButton()
    {
        Memory.Reset();
        if (experianceLauncher.Visible)
        {
            // Puts the type back to Core before the chooser is shown. The screen itself is not
            // left, and explore_game_mode keeps its value.
            choice.Choose(ExperienceType.Core);
            Show(launcher: false);
            return;
        }
        dataController.explore_game_mode = false;
        // The argument given on entry decides the way out: admin goes back to the admin screen,
        // any other value to the dashboard.
        if (Arguments == ExploreState.admin)
            controller.GoToAdminState();
        else
            controller.GoToDashboardState();
    }

    private static void OnInteractionTimeOut()
    {
        // Lowered here as well as on leaving by the back button, so an idle time-out does not
        // leave explore mode on.
        dataController.explore_game_mode = false;
        controller.GoToClassSelection();
    }

    /// <summary>Outside production, the header leads to the developers' game picker.</summary>
    private static void OpenGamePicker()
    {
        if (BuildSettings.Load().buildTypeTarget == BuildTypeTarget.PRODUCTION)
            return;
        SceneLoader.Load(Constants.TP_LOADER_SCENE);
        controller.GoToGameState();
    }

    private Column Layout() =>
        new()
        {
            Padding = new(Space.Wide, Space.Large, Space.Wide, FooterState.Thickness + Space.Small),
            Gap = Space.Large,
            Children =
            [
                new Row
                {
                    Padding = new(TeacherPage.Left - Space.Wide, 0, 0, 0),
                    AlignItems = Align.Start,
                    Children =
                    [
                        new Button
                        {
                            Name = "Header",
                            Focusable = false,
                            Clicked = OpenGamePicker,
                            Children =
                            [
                                new Column
                                {
                                    Children =
                                    [
                                        new Title("Explore Tembra"),
                                        new Paragraph("Try any game. Nothing is recorded."),
                                    ],
                                },
                            ],
                        },
                        new Spacer(),
                        new Button
                        {
                            Name = "Hidden Dressing Room",
                            Focusable = false,
                            Width = HiddenControlSize,
                            Height = HiddenControlSize,
                            Clicked = OnExploreDressingRoomClick,
                        },
                    ],
                },
                new Stack { Grow = 1, Children = [experianceTypeHolder, experianceLauncher] },
            ],
        };

    private void Show(bool launcher)
    {
        (experianceLauncher.Visible, experianceTypeHolder.Visible) = (launcher, !launcher);
        // Only the panel coming into view is refreshed, since the choice may have changed while it
        // was hidden.
        if (launcher)
            experianceLauncher.OnChangeLanguageOrExperience();
        else
            experianceTypeHolder.SetInteractiveElementsOnLanguageChange();
        Focus.Select(FirstFocus);
    }

    private void OnClickExperienceButton(ExperienceType type)
    {
        choice.Choose(type);
        Show(launcher: true);
    }

    private void OnClickPlayButton()
    {
        // Without a game picked, the tap changes nothing and no scene is loaded.
        if (choice.Game is not { } game)
            return;
        // Saved and flagged before the scene loads, as the next entry to this screen relies on
        // both.
        choice.SaveTo(Memory);
        TembraGameController.Instance.curGameItem =
            dataController.masterGameCollection?.getGame(game.gameID, game.gameType) ?? new();
        dataController.explore_game_mode = true;
        TembraGameController.Instance.LoadGameScene(game.sceneName);
    }

    private void OnExploreDressingRoomClick()
    {
        if (++clicks == TapsForDressingRoom)
            controller.GoToDressingRoomState(DressingRoomMode.UNLOCKED);
    }
}
