/*
 * Shows an ExploreChoice and passes the adult's input back to it. Each filter is wrapped by
 * Refreshing, which changes the choice and then redraws all controls through
 * OnChangeLanguageOrExperience, because one change can alter every narrower list. A level button
 * takes a shorter way: ShowGame stores the index and updates only the details card. The choice
 * holds the state, and the controls merely mirror it.
 */
using Tembra.Art.Speech;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Hub.Explore;

/// <summary>The filters and level buttons on the left, and on the right the chosen game with its play button.</summary>
internal sealed class ExploreLauncher : Row
{
    private const int LevelColumns = 6;
    private const int LongestSceneName = 100;

    private readonly ExploreChoice choice;
    private readonly ChoiceBox domainsDropdown = new();
    private readonly ChoiceBox strandDropdown = new();
    private readonly ChoiceBox subdomainsDropdown = new();
    private readonly Segments languageToggleInLauncher;
    private readonly Segments experianceTypeToggleGroup;
    private readonly ToggleGroup levelToggleGroup = new();
    private readonly Grid levels = new() { Columns = LevelColumns, Gap = Space.Small };
    private readonly Label gameNameText = new Heading("") { MaxLines = 1 };
    private readonly Label gameDescriptionText = new Paragraph("") { MaxLines = 3 };
    private readonly Label screenshotLoadingText = new("", TypeScale.Body) { Anchor = Anchor.Center };
    private readonly Image gameScreenshot = new()
    {
        Height = 310,
        Radius = Space.Medium,
        Fit = ImageFit.Cover,
        Background = new Box(Shades.Hover, Space.Medium),
    };

    private readonly Button playButton = new PrimaryButton("Play", Icons.Play);
    /// <summary>
    /// Set while the controls are being filled, so that a change they report then is not taken for
    /// input.
    /// </summary>
    private bool isRefreshing;

    public ExploreLauncher(ExploreChoice choice, Action play)
    {
        this.choice = choice;
        // The position of a segment is cast to ExperienceType, so these labels must follow the
        // order of its values.
        experianceTypeToggleGroup = new(
            Refreshing(index => choice.Choose((ExperienceType)index)),
            "Core",
            "Guided Practice"
        );
        // The same holds here for the values of Language.
        languageToggleInLauncher = new(Refreshing(index => choice.Choose((Language)index)), "English", "Spanish");
        domainsDropdown.Changed = Refreshing(choice.ChooseDomain);
        strandDropdown.Changed = Refreshing(choice.ChooseStrand);
        subdomainsDropdown.Changed = Refreshing(choice.ChooseSubDomain);
        playButton.Clicked = play;
        gameScreenshot.Add(screenshotLoadingText);

        (experianceTypeToggleGroup.Width, languageToggleInLauncher.Grow) = (340, 1);
        (Gap, AlignItems) = (Space.Large, Align.Stretch);
        var filters = new Card
        {
            Width = 660,
            Padding = Space.Large,
            Children =
            [
                new Row { Gap = Space.Large, Children = [experianceTypeToggleGroup, languageToggleInLauncher] },
                new Row
                {
                    Gap = Space.Medium,
                    Children = [Half("Domain", domainsDropdown), Half("Strand", strandDropdown)],
                },
                new FormField("Sub-domain", subdomainsDropdown),
                new Label("Level", TypeScale.Label),
                new Scroller
                {
                    Grow = 1,
                    Padding = Space.Small,
                    Offset = new(-Space.Small, 0),
                    Children = [levels],
                },
            ],
        };
        var details = new Card
        {
            Grow = 1,
            Padding = Space.Large,
            Children = [gameScreenshot, gameNameText, gameDescriptionText, new Spacer(), playButton],
        };
        Children = [filters, details];
    }

    public Control FirstFocus => domainsDropdown;

    /// <summary>The digits of a scene's name; those of guided practice without leading zeros and marked "GP".</summary>
    public static string? ScreenshotName(string sceneName, ExperienceType type)
    {
        // Null is returned only for a name over 100 characters; a name without digits, or any
        // skill check, gives an empty string.
        if (sceneName.Length > LongestSceneName)
        {
            AppLogs.Debug("The input scene name is too large " + sceneName);
            return null;
        }
        // Digits are joined from the whole name, not just one group. From "game_012" Core gets
        // "012" and guided practice "12GP"; "game_000" gives "0GP", since the padding restores one
        // zero after all are trimmed.
        var digits = string.Concat(sceneName.Where(char.IsAsciiDigit));
        return digits == "" || type == ExperienceType.skillCheck ? ""
            : type == ExperienceType.Core ? digits
            : digits.TrimStart('0').PadLeft(1, '0') + "GP";
    }

    /// <summary>
    /// Brings every control in line with the choice. It must also run after the choice was changed
    /// from outside these controls, for instance by RestoreFrom, as the choice sends no notice.
    /// </summary>
    public void OnChangeLanguageOrExperience()
    {
        isRefreshing = true;
        // Each of the two groups is tested against the present value of the other, so an
        // experience counts as offered only if it has games in the current language, and the
        // reverse.
        experianceTypeToggleGroup.Show(
            (int)choice.experienceType,
            type => choice.Offers((ExperienceType)type, choice.experienceLanguage)
        );
        languageToggleInLauncher.Show(
            (int)choice.experienceLanguage,
            language => choice.Offers(choice.experienceType, (Language)language)
        );
        Fill(domainsDropdown, choice.Domains, choice.selectedDomain);
        Fill(strandDropdown, choice.Strands, choice.selectedStrand);
        Fill(subdomainsDropdown, choice.SubDomains, choice.selectedSubDomain);
        // A lone "None" leaves nothing to pick.
        strandDropdown.Interactable = choice.selectedStrand != ExploreChoice.NoStrand;
        SetDataInUI();
        isRefreshing = false;
    }

    private static FormField Half(string label, Control input) => new(label, input) { Grow = 1 };

    /// <summary>
    /// The chosen name comes from the same list, so the index is -1 only when the list is empty.
    /// </summary>
    private static void Fill(Dropdown dropdown, List<string> options, string chosen)
    {
        dropdown.Options = options;
        dropdown.SetWithoutNotify(options.IndexOf(chosen));
    }

    /// <summary>
    /// Wraps a change so that the redraw always follows it, except during a redraw, when the call
    /// is dropped.
    /// </summary>
    private Action<int> Refreshing(Action<int> change) =>
        index =>
        {
            if (isRefreshing)
                return;
            change(index);
            OnChangeLanguageOrExperience();
        };

    /// <summary>Level buttons are made once and used again, so that browsing makes none.</summary>
    private void SetDataInUI()
    {
        while (levels.Children.Count < choice.Games.Count)
        {
            // The variable is new in each round, so a tile keeps its own position: tile 3 shows
            // whichever game is fourth at the time.
            var index = levels.Children.Count;
            levels.Add(new ChoiceTile("", levelToggleGroup, () => ShowGame(index)));
        }
        // Tiles beyond the list are hidden rather than removed. After nine games, a list of four
        // leaves tiles 4 to 8 hidden with empty labels.
        foreach (var (index, tile) in levels.Children.Cast<ChoiceTile>().Index())
            (tile.Visible, tile.Text) = (
                index < choice.Games.Count,
                choice.Games.ElementAtOrDefault(index)?.skillLevel ?? ""
            );
        playButton.Interactable = choice.Game is not null;
        if (choice.Game is null)
            return;
        // Game is not null here, which proves that the index is within the list and therefore
        // within the tiles.
        var chosen = (Toggle)levels.Children[choice.selectedGameIndex];
        // Selected silently, because ShowGame is called directly below.
        chosen.SetWithoutNotify(true);
        chosen.Enclosing<ScrollView>()?.Reveal(chosen);
        ShowGame(choice.selectedGameIndex);
    }

    private void ShowGame(int index)
    {
        // No list is narrower than the games, so the index is stored without settling the choice
        // again.
        choice.selectedGameIndex = index;
        var game = choice.Games[index];
        (gameNameText.Text, gameDescriptionText.Text) = ($"{game.subDomain} {game.skillLevel}", game.gameDescription);
        var picture = ScreenshotName(game.sceneName, choice.experienceType);
        AppLogs.Debug($"Image name to load is : {picture} for scene Name : {game.sceneName}");
        FetchablesManager.Instance.LoadScreenShot(picture, gameScreenshot, screenshotLoadingText);
    }
}
