using Tembra.Games.Challenge.Sets.Asteroids;

namespace Tembra.Games.Challenge.Game316;

/// <summary>Each option is an asteroid of its own.</summary>
public sealed class Game_316_ChallengeController_Override : AsteroidController
{
    /// <summary>One reminder is enough, as the asteroids have passed by the time of another.</summary>
    protected override void OnUpdate()
    {
        if (!promptOnce)
            base.OnUpdate();
    }

    protected override async Task Hit(Answer answer)
    {
        var asteroid = answer.Object;
        await WaitForSecondAsync(Beat);
        (asteroid.Picture().Sprite, asteroid.Scale) = (CorrectAnsSprite[ChallengeId - 1], new Vector2(Enlarged));
        await WaitForSecondAsync(PictureTime);
        Afterimage.Of(asteroid.Picture())?.FadeAway(BurstLead);
        asteroid.Picture().Enabled = false;
        PlayBurstSound();
        await WaitForSecondAsync(BurstLead);
        asteroid.Part(Burst).ComeSoftly(0.1);
        asteroid.Highlight().Active = false;
        FadeOutOptionSprites(answer.Option, FadeSpeed, 0);
    }

    protected override void OnWrong(Answer answer) =>
        answer.Object.Parent!.Require<Animator>().SetTrigger(WiggleTrigger);

    // The asteroids may have escaped since a wrong tap, and then the skip has the stage.
    protected override Task FollowUp(Answer answer) => isChallengeTimeOut ? Task.CompletedTask : base.FollowUp(answer);

    protected override Task PlayFeedback(Answer answer) =>
        isChallengeTimeOut ? Task.CompletedTask : base.PlayFeedback(answer);
}

public sealed class Game_316_InteractionManagerOverride : AsteroidOption;

public sealed class Game_316_OptionHandler : AsteroidFlight;
