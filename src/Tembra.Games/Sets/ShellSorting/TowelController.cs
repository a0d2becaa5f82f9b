using static Tembra.Games.Sets.ShellSorting.TowelShell;

namespace Tembra.Games.Sets.ShellSorting;

/// <summary>
/// The child sorts shells onto towels and presses the button. Option 0 stands for sorted, and 1 for mixed up.
/// </summary>
public abstract class TowelController : ChallengeController
{
    protected const double QuickFade = 0.25;

    /// <summary>The running round, from 0, by which the game's own lists are read.</summary>
    public int opportunityCount;

    /// <summary>By round. It has a part for each towel, which holds its places.</summary>
    public required IReadOnlyList<SceneObject> opp_Towel;

    public required SceneObject submitButton;
    public required Sprite button_Unpressed;
    public required Sprite button_Pressed;
    public required AudioClip placingSound;

    public bool canDrag;

    /// <summary>All shells lie on towels, and the button is the next step.</summary>
    public bool CheckBoardRevealed;

    // The places that show a shell.
    private readonly List<TowelShell> towelLEFT = [];
    private readonly List<TowelShell> towelRIGHT = [];
    private readonly List<TowelShell> towelMIDDLE = [];

    /// <summary>By <see cref="TOWEL"/>.</summary>
    protected List<TowelShell>[] Towels => field ??= [towelLEFT, towelRIGHT, towelMIDDLE];

    protected bool IsSorted => Array.TrueForAll(Towels, towel => towel.DistinctBy(shell => shell.type).Count() <= 1);

    public void AllowDrag()
    {
        canDrag = true;
        StandStill();
    }

    public void AllowAnswerSubmission() => SetButton(isOpen: true);

    /// <summary>Says whether the towel took the shell.</summary>
    public bool DropOn(TOWEL side, TowelShell shell)
    {
        var towel = Towels[(int)side];
        IEnumerable<SceneObject> places = opp_Towel[opportunityCount].Part(PlacesOn(side)).Children;
        var free = (shell.towel == side ? places : places.Reverse()).FirstOrDefault(place => !place.Active);
        if (free is null || towel.Contains(shell))
            return false;
        audioManagerInstance.PlayAudioClip(placingSound);
        Array.ForEach(Towels, other => other.Remove(shell));
        towel.Add(free.Require<TowelShell>());
        towel[^1].Take(shell);
        CheckForButton();
        return true;
    }

    public override void QuestionFinished()
    {
        AllowAnswerSubmission();
        base.QuestionFinished();
    }

    protected override void OnMistakeExplained(int challenge)
    {
        (canDrag, submitButton.Picture().Sprite) = (true, button_Unpressed);
        SetButton(isOpen: false);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        Array.ForEach(Towels, towel => towel.Clear());
        (opportunityCount, canDrag, CheckBoardRevealed) = (challenge - 1, false, false);
        submitButton.Picture().Sprite = button_Unpressed;
    }

    /// <summary>The name of the part that holds a towel's places; the towel's own, if not another.</summary>
    protected virtual string PlacesOn(TOWEL side) => TowelNames[(int)side];

    /// <summary>A shell has been placed.</summary>
    protected abstract void CheckForButton();

    protected virtual void SetButton(bool isOpen) => submitButton.Require<Collider>().Enabled = isOpen;

    protected void CloseBoard()
    {
        canDrag = false;
        SetButton(isOpen: false);
    }

    protected void StandStill()
    {
        PauseTimeline();
        ShowFrontAvatar();
    }

    protected void CorrectAnswerSequence() => CheckForCorrectAnswer(0);
}
