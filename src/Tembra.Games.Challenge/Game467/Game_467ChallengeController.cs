using Tembra.Games.Challenge.Sets.Asteroids;

namespace Tembra.Games.Challenge.Game467;

/// <summary>One asteroid carries all options, each in a crater. The wrong ones shrink away.</summary>
public sealed class Game_467ChallengeController : AsteroidController
{
    /// <summary>What an option lies on, beside it in its socket.</summary>
    public const string Crater = "Crater";

    private const double ReturnTime = 1;

    protected override async Task Hit(Answer answer)
    {
        var (option, socket) = (answer.Object, answer.Object.Parent!);
        option.Require<Game_467InteractionManager>().canClickAsteroids = false;
        await WaitForSecondAsync(Beat);

        var numeral = option.Picture().Sprite;
        (option.Picture().Sprite, socket.Scale) = (CorrectAnsSprite[ChallengeId - 1], new Vector2(Enlarged));
        FadeWrongOptions(true);
        foreach (var wrong in Options.Where(other => !other.IsCorrect).Select(other => other.interactionObject))
        foreach (var part in (SceneObject[])[wrong, wrong.Parent!.Part(Crater)])
            _ = StartRoutine(() => VisualEffetManager.ScaleObject(part, Beat, 0, 0));
        await WaitForSecondAsync(PictureTime);

        PlayBurstSound();
        await WaitForSecondAsync(BurstLead);
        // The stars are gone, and the number is there again for as long as the host names it.
        (option.Picture().Sprite, option.Part(Burst).Active) = (numeral, true);
    }

    /// <summary>The asteroid comes back with the right number.</summary>
    protected override void OnLost(int challenge)
    {
        var asteroid = opportunityAsteroid[challenge - 1];
        asteroid.Require<Game_467OptionHandler>().Enabled = false;
        asteroid.MoveTo(asteroid.Parent!.Position, ReturnTime);
    }

    protected override void OnChallengeEnding(int challenge)
    {
        var asteroid = opportunityAsteroid[challenge - 1];
        asteroid.FadeTo(0, SkipFadeTime).Then(() => asteroid.Active = false);
    }

    protected override void OnWrong(Answer answer) =>
        answer.Object.Parent!.Parent!.Require<Animator>().SetTrigger(WiggleTrigger);

    /// <summary>A mistake is not corrected once the challenge is over.</summary>
    protected override async Task FollowUp(Answer answer)
    {
        await WaitForSecondAsync(FeedbackDelay);
        if (answer.IsCorrect || !IsOver)
            await PlayFeedback(answer);
    }
}

public sealed class Game_467InteractionManager : AsteroidOption;

public sealed class Game_467OptionHandler : AsteroidFlight;
