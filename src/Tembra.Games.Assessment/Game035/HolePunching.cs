namespace Tembra.Games.Assessment.Game035;

/// <summary>
/// The child takes the hole punch and taps the dotted circles. Circles tapped in a hurry wait their turn.
/// </summary>
public sealed class HolePunching : ToolStep
{
    public required ParticleEmitter opp1Sparkle;
    public required SceneObject opp1Poof;
    public required Animator holePunchAnimator;

    /// <summary>Circle i belongs to option i + 1.</summary>
    public required SpriteRenderer[] dotedCircles;

    private readonly Queue<int> storedSeqId = [];
    private bool answerIsPlaying;

    /// <summary>The option whose section is playing, or played last.</summary>
    private int previousSeqId = -1;

    public override void Invite() => holePunchAnimator.Enabled = true;

    public void RemoveDotedCircleAndPoof()
    {
        dotedCircles[previousSeqId - 1].Enabled = false;
        (opp1Poof.Position, opp1Poof.Active) = (Game.OptionObject(previousSeqId).Position, true);
    }

    /// <summary>A circle that the prompt has opened takes the punch along.</summary>
    public override void TakeRight(Answer answer)
    {
        var punch = Game.OptionObject(0).Require<Collider>();
        if (answer.Index != 0)
        {
            if (!punch.Enabled)
                return;
            Game.correctAnsGivenForCurrentChallenge++;
        }
        punch.Enabled = holePunchAnimator.Enabled = false;
        opp1Sparkle.Play();
        OpenCircles();
    }

    public override void PlayFeedback(Answer answer)
    {
        if (!answerIsPlaying)
        {
            Play(answer.Index);
            return;
        }
        storedSeqId.Enqueue(answer.Index);
        Game.PlayOn();
        Game.AcceptOptionInput();
    }

    /// <summary>Ends the sections of the answers as well as the prompts.</summary>
    public override void AfterPrompt()
    {
        opp1Poof.Active = answerIsPlaying = false;
        OpenCircles();
        if (previousSeqId > 0)
            Game.OptionObject(previousSeqId).Picture().Enabled = false;
        if (storedSeqId.TryDequeue(out var next))
            Play(next);
        else if (Game.HasAllCorrectAnswers)
            Game.JumpToSpecificTime(Game.Options[previousSeqId].interactionOptionData.overrideQuestionTimeOnTimeline);
    }

    public override void ShowSolution()
    {
        foreach (var thing in dotedCircles.Select(circle => circle.Owner).Concat(Places))
            FadeOutSprite(thing);
    }

    private void OpenCircles()
    {
        if (firstCorrectAnswer)
            return;
        SetPlacesOpen(true);
        Game.hostTouchCount = 0;
    }

    private void Play(int option)
    {
        (answerIsPlaying, previousSeqId) = (true, option);
        Game.JumpToSpecificTime(Game.Options[option].interactionOptionData.interactionTimeOnTimeline);
    }
}
