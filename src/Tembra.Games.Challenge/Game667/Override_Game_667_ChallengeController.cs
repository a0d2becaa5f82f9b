/*
 * Plays the gumball rounds, in which an answer is given on a knob but shown on the gumball at the
 * same index in TopCandies. Each challenge starts with new pictures and upright knobs; a right
 * answer turns its knob and pales the other gumballs. In the ending, the taps on the gum come in
 * through EndGameGumClicked, which moves the timeline to a puff.
 */
namespace Tembra.Games.Challenge.Game667;

/// <summary>The pictures of one challenge's candies, from left to right.</summary>
public sealed record OpportunityWiseTopCandies(Sprite[] TopCandySprites);

/// <summary>The child turns the knob under the right candy, and at the end blows a bubble.</summary>
public sealed class Override_Game_667_ChallengeController : ChallengeTapController
{
    private const float Turned = -90;
    private const double TurnTime = 0.2;

    /// <summary>By option.</summary>
    public required SceneObject[] TopCandies;
    public required OpportunityWiseTopCandies[] OpportunityWiseTopCandiesList;
    public required AudioClip knobRattleSound;

    /// <summary>The section that each tap on the gum plays.</summary>
    public required double[] EndGameGumClickTimings;

    public override void Celebrate() => ShowFrontAvatar();

    public void FadeOutCandies() => FadeEach(TopCandies, effectManagerInstance.fadeValue);

    public void FadeInCandies()
    {
        // The gumballs appear at once, while the knobs fade in from nothing.
        FadeEach(TopCandies, 1, seconds: 0);
        // The wrong knobs have paled beside the right one.
        FadeOptions(_ => true, 0, 1);
    }

    public void ResetAllKnobRotation()
    {
        foreach (var option in Options)
            RotateGameObject(option.interactionObject, onoff: false);
    }

    public void EndGameGumClicked(int clickCount)
    {
        // With three start times, counts 0 to 2 jump to a puff, and a tap after the third does
        // nothing.
        if (clickCount < EndGameGumClickTimings.Length)
            JumpToSpecificTime(EndGameGumClickTimings[clickCount]);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // Challenges count from 1 and the list from 0. Zip pairs by place and stops at the shorter
        // side.
        foreach (var (candy, picture) in TopCandies.Zip(OpportunityWiseTopCandiesList[challenge - 1].TopCandySprites))
            candy.Picture().Sprite = picture;
        ResetAllKnobRotation();
    }

    protected override void OnCorrect(Answer answer)
    {
        // Relies on the gumballs standing in the order of the options.
        var candy = TopCandies[answer.Index];
        PlayRewardAt(candy.Position);
        audioManagerInstance.PlayAudioClip(knobRattleSound);
        RotateGameObject(answer.Object, onoff: true);
        FadeEach(TopCandies.Except([candy]), effectManagerInstance.fadeValue);
    }

    protected override void ClearMistakes() =>
        FadeEach(TopCandies.Where((_, place) => !Options[place].IsCorrect), effectManagerInstance.fadeValue);

    protected override Task ShowAnswer()
    {
        RotateGameObject(Options.First(option => option.IsCorrect).interactionObject, onoff: true);
        // Nothing is awaited, so the script goes on while the knob is still turning.
        return Task.CompletedTask;
    }

    protected override void OnChallengeEnding(int challenge) => FadeOutCandies();

    private static void RotateGameObject(SceneObject obj, bool onoff) =>
        obj.RotateTo(onoff ? Turned : 0, TurnTime).Ease(Ease.Linear);
}
