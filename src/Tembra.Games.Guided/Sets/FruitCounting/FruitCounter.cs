namespace Tembra.Games.Guided.Sets.FruitCounting;

/// <summary>The child taps fruits one by one: each lights up and wears its number while the host says it.</summary>
public abstract class FruitCounter : ChallengeController
{
    protected const double QuickFade = 0.25;

    /// <summary>The running round, from 0, by which the game's own lists are read.</summary>
    public int opportunityCount;

    public required AudioSource characterAudio;

    // Number n is at index n.
    public required AudioClip[] numberAudioClips;
    public required Sprite[] numberSprites;

    // By round.
    public required double[] propmtTimings;
    public required double[] continueTimings;

    public int fruitSelected;
    public bool canTouchFruits;

    protected readonly List<SceneObject> selectedFruits = [];

    protected abstract int FruitsToCount { get; }

    /// <summary>Whether a touch counts a fruit.</summary>
    public virtual bool CountsFruits => canTouchFruits;

    protected override bool HasActivity => canTouchFruits;

    public void AllowFruitTouch() => canTouchFruits = true;

    /// <summary>Closes the round.</summary>
    public virtual void ResetFruitCount()
    {
        (canTouchFruits, fruitSelected) = (false, 0);
        opportunityCount++;
    }

    public void SelectFruit(SceneObject fruit)
    {
        if (!CountsFruits)
            return;
        fruitSelected++;
        timeLineControllerInstance.Pause();
        fruit.Badge().Sprite = numberSprites[fruitSelected];
        FadeMarks(fruit, 1);
        fruit.Require<Collider>().Enabled = false;
        selectedFruits.Add(fruit);
        characterAudio.Stop();
        characterAudio.PlayOneShot(numberAudioClips[fruitSelected]);
        if (fruitSelected == FruitsToCount)
            FinishCounting();
    }

    protected virtual void FinishCounting()
    {
        canTouchFruits = false;
        this.ContinueAt(continueTimings[opportunityCount]);
        ShowSideAvatar();
        After(Badges.ShowTime, DeselectFruits);
    }

    protected virtual void DeselectFruits()
    {
        selectedFruits.ForEach(fruit => FadeMarks(fruit, 0));
        selectedFruits.Clear();
    }

    protected void PlayOwnPrompt() => this.PlayFrom(propmtTimings[opportunityCount]);

    private void FadeMarks(SceneObject fruit, float alpha)
    {
        foreach (var mark in fruit.Children)
            Fade(mark, alpha, QuickFade);
    }
}
