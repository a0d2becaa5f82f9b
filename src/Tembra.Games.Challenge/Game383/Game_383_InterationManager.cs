namespace Tembra.Games.Challenge.Game383;

/// <summary>The script of the check button, and of the bridge's end, which a line follows from the castle.</summary>
public sealed class Game_383_InterationManager : CarryingOption<Game_383_ChallengeController>
{
    /// <summary>What the child's bridge is made of, as a part of its end.</summary>
    public const string Planks = "Planks";

    private const float Tapped = 0.5f;

    /// <summary>How near to the middle of an island.</summary>
    private const float Ashore = 1.6f;

    /// <summary>Where a bridge ends on an island.</summary>
    private static readonly Vector2 Shore = new(-0.3f, 0.15f);

    public EInteractionType objInteractionType;

    /// <summary>The bridge's anchor: the scene's for the intro, and then each challenge's.</summary>
    public SceneObject castleObj = null!;

    /// <summary>The next release belongs to the intro.</summary>
    public bool isIntroInteraction;

    private SceneObject? correctAnsTargetAreaObj;
    private Vector2 startPos;

    public enum EInteractionType
    {
        /// <summary>The check button.</summary>
        Tap,

        /// <summary>The bridge's end.</summary>
        DragDrop,
    }

    protected override bool LiesAnywhere => true;
    protected override bool IsDraggable => !IsTappable;
    protected override bool IsTappable => objInteractionType == EInteractionType.Tap;

    private LineRenderer lineRnd => Owner.Require<LineRenderer>();
    private SceneObject planks => Owner.Part(Planks);
    private Animator anim => Owner.Require<Animator>();

    public void SetBridgePos()
    {
        lineRnd.Points = [castleObj.Position, castleObj.Position];
        Game.rabitObj.Position = castleObj.Position;
    }

    public override void Press()
    {
        base.Press();
        if (IsTappable && StaticGameValues.CanClickGameOptions)
            Owner.Picture().Sprite = Game.GreenButtondownSprite;
    }

    public override void Release()
    {
        base.Release();
        if (IsTappable)
            Owner.Picture().Sprite = Game.GreenButtonUpSprite;
    }

    public override void Tap()
    {
        if (IsTappable && StaticGameValues.CanClickGameOptions)
            Owner.Picture().Alpha = Tapped;
        base.Tap();
    }

    protected override void OnEnable()
    {
        GameController.OnChallengeStart += UpdateCastleObj;
        if (IsTappable)
            return;

        Game_383_ChallengeController.OnUpdateBridge += SendBridgBackToStart;
        Game_383_ChallengeController.OnAutoComplete += AutoCompleteOpp;
    }

    protected override void OnDisable()
    {
        GameController.OnChallengeStart -= UpdateCastleObj;
        Game_383_ChallengeController.OnUpdateBridge -= SendBridgBackToStart;
        Game_383_ChallengeController.OnAutoComplete -= AutoCompleteOpp;
    }

    protected override void OnStart() => startPos = Owner.Position;

    protected override SceneObject Take()
    {
        anim.Enabled = false;
        Game.TutHandSwitch(false);
        audioManagerInstance.PlayAudioClip(Sounds.PickUp);
        Stretch();
        return Owner;
    }

    protected override void OnCarried() => Stretch();

    protected override void LetGo(SceneObject carried)
    {
        if (!isIntroInteraction)
        {
            Land();
            Game.AcceptOptionInput();
            return;
        }

        isIntroInteraction = false;
        Game.ResumeTimeline();
        Game.SetVariablesBeforeAnswerCheck();
    }

    /// <summary>A bridge that ends beside an island leads there.</summary>
    private void Land()
    {
        var island = Game.islands.MinBy(island => Vector2.Distance(island, Owner.Position));
        if (Vector2.Distance(island, Owner.Position) > Ashore)
            return;
        Owner.Position = island + Shore;
        Stretch();
        Game.PlaySfxOnResetBridge();
    }

    /// <summary>The bridge stays wherever it is left.</summary>
    protected override void PutBack(SceneObject carried) { }

    protected override void OnOverlap(Collider other)
    {
        if (other.Owner == correctAnsTargetAreaObj)
            Game.isInTargetArea = true;
    }

    protected override void OnOverlapEnd(Collider other)
    {
        if (other.Owner == correctAnsTargetAreaObj)
            Game.isInTargetArea = false;
    }

    private void UpdateCastleObj()
    {
        if (IsTappable)
        {
            (Owner.Picture().Sprite, Owner.Picture().Alpha) = (Game.GreenButtonUpSprite, 1);
            return;
        }

        castleObj = Game.oppWiseCastleObjList[Game.ChallengeId - 1];
        correctAnsTargetAreaObj = Game.oppWiseTargetObjList[Game.ChallengeId - 1];
        correctAnsTargetAreaObj.Require<Collider>().Enabled = true;
        SendBridgBackToStart();
    }

    public void SendBridgBackToStart()
    {
        if (Game.challengeCompleted && !Game.IsLost)
        {
            // It lies there until a firm bridge has taken its place.
            correctAnsTargetAreaObj!.Require<Collider>().Enabled = false;
            Game.PlaySfxOnResetBridge();
            return;
        }
        (Owner.LocalPosition, Owner.Rotation, anim.Enabled) = (startPos, 0, true);
        lineRnd.Enabled = planks.Active = Game.isInTargetArea = false;
    }

    private void AutoCompleteOpp()
    {
        Owner.Position = correctAnsTargetAreaObj!.Position;
        Game.rabitObj.Position = castleObj.Position;
        Stretch();
    }

    /// <summary>Draws the bridge as far as its end, which goes on in the same direction.</summary>
    private void Stretch()
    {
        var span = Owner.Position - castleObj.Position;
        Owner.Rotation = float.RadiansToDegrees(MathF.Atan2(span.Y, span.X));
        (lineRnd.Points, lineRnd.Enabled) = ([castleObj.Position, Owner.Position], true);
        (planks.Scale, planks.Active) = (new Vector2(-span.Length() / planks.Picture().LocalBounds.Width, 1), true);
    }
}
