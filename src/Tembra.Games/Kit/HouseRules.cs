namespace Tembra.Games.Kit;

/// <summary>The settings that each kind of game starts from.</summary>
internal static class HouseRules
{
    public static GameData For(GameRecipe scene)
    {
        var guided = scene.Kind == ExperianceGroup.GuidedPractice;
        return new GameData
        {
            experianceSet = scene.Kind,
            gameNumber = scene.Number,
            gameLangauge = scene.Language,
            timeoutType = TimeoutCategory.Skip,
            isFirstOppTutorial = guided,
            optionHasMultipleSprites = true,
            touchIncorrectOptionsMultipleTimes = true,
            overrideCorrectIncorrectOptionCount = true,
        };
    }

    /// <summary>In a check-up, what fades must not give away whether the answer was right.</summary>
    public static T Effects<T>(GameData rules)
        where T : VisualEffetManager, new() =>
        new()
        {
            isMouseOverEffect = true,
            shouldOptionsFadeInOnStart = true,
            shouldWrongOptionsFadesAfterCorrectAnswer = !rules.IsCheckUp,
            shouldCorrectOptionsFadesBeforeChallengeEnds = true,
            shouldAllOptionsFadeInSkip = true,
            fadeValue = 0.45f,
            fadeSpeed = 0.4f,
        };
}
