/*
 * Runs the game picker. Every change of type or number goes to LoadImages, which previews the game
 * and says whether it can be started; Play and Enter go to TPGameLoad, which checks again and then
 * loads the scene after a short delay. Both take the game from Picked, and both judge a scene by
 * DoesSceneExist. Without a live FetchablesManager, the scene catalogue alone decides what exists
 * and SceneLoader does the loading.
 */
using Tembra.App.Hub.Explore;
using Tembra.Engine.UI;

namespace Tembra.App.Framework.Picker;

/// <summary>Lets an adult start any game by its type and number, outside a child's play and unrecorded.</summary>
public sealed class TPLoader : Component
{
    private const double LoadDelay = 0.1;
    private const string Red = "<color=\"red\">";
    private const string Green = "<color=\"green\">";
    private const string NotAvailable = "The selected game is not available in your beta build, please try again";

    private readonly PickerPage page = new();
    /// <summary>
    /// Stays null when no curriculum is loaded by the time of OnStart. The facts then show dashes,
    /// and the message reports the domain data as missing.
    /// </summary>
    private ExploreTembraDataHelper? helper;

    /// <summary>A request to load is accepted.</summary>
    private bool _call = true;

    private static FetchablesManager? Content =>
        FetchablesManager.Instance.IsAlive() ? FetchablesManager.Instance : null;

    /// <summary>
    /// Worked out anew from the inputs at each read. Only an unknown type gives null: an empty
    /// number is padded to "000", and is turned down later because no such scene is found.
    /// </summary>
    private PickedGame? Picked => PickedGame.From(page.gameTypeDD.Text, page.gameNoIF.Text);

    protected override void OnCreate()
    {
        Owner.Add(page);
        page.gameTypeDD.Changed = _ => LoadImages();
        page.gameNoIF.Changed = _ => LoadImages();
        page.Play.Clicked = TPGameLoad;
        page.Back.Clicked = BackToCP;
        // Back leads to the explore screen, so it is offered only where there is a uiController.
        page.Back.Visible = uiController is not null;
    }

    protected override void OnStart()
    {
        if (dataController?.masterGameCollection is not null)
            helper = ExploreTembraDataHelper.PrepareExploreTembraData();
        Focus.Select(page.gameNoIF);
    }

    protected override void OnUpdate()
    {
        // On a button or a list, Enter has a meaning of its own.
        if (Keyboard.WentDown(Key.Enter) && Focus.Selected is null or TextField)
            TPGameLoad();
    }

    public static void BackToCP() => GameExit.ToExploreScreen();

    public void TPGameLoad()
    {
        if (!_call)
            return;
        if (Picked is { } game)
            TPLoadScene(game.GetSceneNameToLoad());
        else
            RefuseType();
    }

    /// <summary>
    /// Either source is enough: a scene that is built in, or one that the content manager can
    /// fetch.
    /// </summary>
    public static bool DoesSceneExist(string sceneName) =>
        IsSceneInBuildSettings(sceneName) || Content?.IsFetchibleSceneAsset(sceneName) == true;

    /// <summary>Shows what is known of the game that is named now.</summary>
    public void LoadImages()
    {
        if (Picked is not { } game)
        {
            RefuseType();
            return;
        }
        Content?.LoadScreenShot(game.GetScreenShotName(), page.screenshot);
        Content?.LoadTreeHouseDoorIcon(game.DoorIconName, page.doorIcon);

        var entry = GetGameByScreenName(game);
        page.ShowCurriculum(entry?.domain, entry?.subDomain, entry?.strand, entry?.skillLevel);
        // A game without curriculum data can still be played, so the missing domain changes only
        // the wording and does not stop the load.
        page.worningText.Text = Availability(
            game.GetSceneNameToLoad(),
            isInCurriculum: !string.IsNullOrEmpty(entry?.domain)
        );
    }

    private static string Availability(string sceneName, bool isInCurriculum)
    {
        if (!DoesSceneExist(sceneName))
            return $"{Red}Game not available in Beta build";
        string game = isInCurriculum
            ? $"{Green}Game available in Beta build."
            : $"{Red}Domain Data not availabe.{Green} Game available in Beta build.";
        // Reached only for a scene that exists, so one that is not built in must be fetchable.
        return game
            + Green
            + (
                IsSceneInBuildSettings(sceneName) ? " Assets are embedded." : " Assets are in addressable asset bundle."
            );
    }

    /// <summary>
    /// Matches by full scene name: English core game "29" is sought as "Game_029". If several
    /// entries share the name, the last one wins.
    /// </summary>
    private Hub.Explore.GameData? GetGameByScreenName(PickedGame game) =>
        helper
            ?.GetGamesListForExperianceAndLanguage(game.Kind, game.Language)
            .LastOrDefault(entry => entry.sceneName == game.GetSceneNameToLoad());

    /// <summary>Without the application around it nothing is downloaded, so every scene counts as built in.</summary>
    private static bool IsSceneInBuildSettings(string sceneName) =>
        Content is null
            ? SceneLoader.Catalog.Find(sceneName) is not null
            : GameSceneManager.GetSceneNameInBuildSettings().Contains(sceneName);

    private void TPLoadScene(string sceneName)
    {
        GameLog.Write($"Selected Scene to Load Game: {sceneName}");
        uiController?.GoToGameState();
        // Asked again here, because Play and Enter work whatever the preview said. A refusal
        // returns before the latch below is set, so another number can be tried at once.
        if (!DoesSceneExist(sceneName))
        {
            GameLog.Write($"Something is Wrong with Scene No: {sceneName}");
            page.worningText.Text = Red + NotAvailable;
            Focus.Select(page.gameNoIF);
            return;
        }
        // Closes the picker to further requests, so that a second press during the delay does not
        // load twice. Nothing in this class opens it again.
        _call = false;
        dataController?.explore_game_mode = true;
        After(LoadDelay, () => Load(sceneName));
    }

    private static void Load(string sceneName)
    {
        if (Content is { } content)
            content.LoadScene(sceneName);
        else
            SceneLoader.Load(sceneName);
    }

    private void RefuseType()
    {
        GameLog.Write(" Please Select Valid Game");
        page.worningText.Text = NotAvailable;
    }
}
