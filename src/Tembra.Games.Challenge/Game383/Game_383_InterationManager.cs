namespace Tembra.Games.Challenge.Game383;

/// <summary>The script of the check button, and of the bridge's end, which a line follows from the castle.</summary>
public sealed class Game_383_InterationManager : CarryingOption<Game_383_ChallengeController>
{
    /// <summary>What the child's bridge is made of, as a part of its end.</summary>
    public const string Planks = "Planks";

    private const float Tapped = 0.5f;

    private const double WayTime = 0.7;

    /// <summary>How near to an island or its number. The end of the bridge then touches it.</summary>
    private const float Ashore = 0.8f;

    private const float Overhang = 0.5f;

    /// <summary>Where a bridge ends on an island.</summary>
    private static readonly Vector2 Shore = new(-0.3f, 0.15f);

    public EInteractionType objInteractionType;

    /// <summary>The bridge's anchor: the scene's for the intro, and then each challenge's.</summary>
    public SceneObject castleObj = null!;

    /// <summary>The next release belongs to the intro.</summary>
    public bool isIntroInteraction;

    private SceneObject? correctAnsTargetAreaObj;
    private Vector2 startPos;

    /// <summary>Where it goes by itself just now, and how.</summary>
    private (Vector2 Island, Tween Way)? trip;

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

    /// <summary>The last plank reaches beyond the hand that holds it.</summary>
    private Vector2 Tip =>
        Owner.Position + Overhang * Vector2.Normalize(Owner.Position - castleObj.Position + new Vector2(0.01f, 0));

    /// <summary>The bridge leads to an island.</summary>
    public bool IsAshore => lineRnd.Enabled && Game.islands.Any(island => WayTo(island) <= Ashore);

    /// <summary>An island with its number.</summary>
    public static Bounds Shown(Vector2 island) => Bounds.Around(island + new Vector2(0.5f), new Vector2(2.6f, 2.1f));

    /// <summary>The number on an island.</summary>
    public static Bounds NumberOf(Vector2 island) => Bounds.Around(island + new Vector2(1.05f, 0.7f), new(1.2f, 1.9f));

    /// <summary>Goes to an island by itself, as if the child carried it. She may take it in her hand on the way.</summary>
    public void GoTo(Vector2 island)
    {
        Take();
        var from = Owner.Position;
        trip = (
            island,
            new Tween(
                Owner,
                property: null,
                WayTime,
                part =>
                {
                    Owner.Position = Vector2.Lerp(from, island + Shore, part);
                    Stretch();
                }
            ).Then(Arrive)
        );
    }

    /// <summary>Whoever hands the bridge in need not wait until it is there.</summary>
    private void Arrive()
    {
        if (trip is not var (island, _))
            return;
        Stay();
        Owner.Position = island + Shore;
        Land();
        Game.isInTargetArea = Touches(correctAnsTargetAreaObj);
    }

    private void Stay()
    {
        trip?.Way.Stop();
        trip = null;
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
        {
            Owner.Picture().Alpha = Tapped;
            Game.bridge.Arrive();
        }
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
        Stay();
        anim.Enabled = Game.isBridgeWrong = false;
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
            Game.ResetVerablesAfterDragDrop();
            return;
        }

        isIntroInteraction = false;
        Game.ResumeTimeline();
        Game.SetVariablesBeforeAnswerCheck();
    }

    /// <summary>A bridge that ends on or beside an island or its number leads there.</summary>
    private void Land()
    {
        var island = Game.islands.MinBy(WayTo);
        if (WayTo(island) > Ashore)
            return;
        Owner.Position = island + Shore;
        Stretch();
        Game.PlaySfxOnResetBridge();
    }

    private float WayTo(Vector2 island) => Vector2.Distance(Shown(island).Clamp(Tip), Tip);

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
        Stay();
        if (Game.challengeCompleted && !Game.isChallengeTimeOut)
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
        Stay();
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
