namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// Sets the line to the tool and colour that the child chooses, records each choice, and has the prompt spoken.
/// </summary>
public class PaintManager : Component
{
    public const float PencilScale = 0.081f;
    public const float OpportunityScale = 0.7f;

    /// <summary>The flag of a tool's animator.</summary>
    public const string IsSelected = nameof(IsSelected);

    private const double NewScreenIntroDelay = 4;

    public static PaintManager? Instance;

    public LineConfig lineConfig = null!;
    public PaintToggle? PencilToggle;
    public List<PaintToggle> toolsToggleGroup = [];
    public List<PaintToggle> colorToggleGroup = [];
    public AudioClip? toggleAudioPaintClip = Sounds.Drip;
    public AudioClip? toggleSlideAudioClip = Sounds.PickUp;

    /// <summary>Speaks the prompt and keeps the time. A game whose timeline does that gives none.</summary>
    public DrawingAudioManager? drawingAudioManager;

    public DrawingGameManager? drawingGameManager;

    /// <summary>The colour last chosen, which the eraser does not change.</summary>
    public Color m_CurrentColor;

    public bool isEraser;

    /// <summary>Each drawing is one round of the game.</summary>
    public bool isDrawingTreatedAsOpportunity;

    /// <summary>Skips the start: no line scale, no prompt and no time limit.</summary>
    public bool ignoreCameraSetup;

    public bool isIntroStarted;

    private bool AnimatesTools =>
        drawingGameManager is { isDrawingGameWithNewUI: true } && !isDrawingTreatedAsOpportunity;

    public virtual void PlayIntroAudio()
    {
        drawingAudioManager?.PlayAudio(drawingAudioManager.GetGamePromptClip());
        drawingAudioManager?.StartCountDownTimer();
        isIntroStarted = true;
    }

    public virtual void ToggleSelected(PaintToggleHandler.ToggleType type, Color color, float size)
    {
        var isColor = type == PaintToggleHandler.ToggleType.Colour;
        GameLog.Write($"{type} Toggle Clicked With Color {TextOf(color)}");
        (drawingAudioManager ?? World.Find<DrawingAudioManager>())?.PlaySfxAudio(
            isColor ? toggleAudioPaintClip : toggleSlideAudioClip
        );

        if (isColor)
        {
            PutEraserAway();
            lineConfig.Color.Color = m_CurrentColor = color;
            MarkCurrentColor();
        }
        else
        {
            isEraser = type == PaintToggleHandler.ToggleType.eraser;
            (lineConfig.Color.Color, lineConfig.Scale) = (isEraser ? color : m_CurrentColor, size);
            if (isEraser)
                colorToggleGroup.ForEach(toggle => toggle.SwitchOff());
            else
                MarkCurrentColor();
            if (AnimatesTools)
                UpdateToggleAnimation();
        }
        AddDrawingGameProgressionData($"{type}", TextOf(m_CurrentColor));
    }

    /// <summary>Has the eraser leave the colour of the paper that is drawn on.</summary>
    public void ErasesTo(Color paper)
    {
        foreach (var tool in toolsToggleGroup.Select(toggle => toggle.Owner.Require<PaintToggleHandler>()))
            if (tool.m_ToggleType == PaintToggleHandler.ToggleType.eraser)
                tool.m_Color = paper;
        if (isEraser)
            lineConfig.Color.Color = paper;
    }

    public void UpdateToggleAnimation()
    {
        foreach (var tool in toolsToggleGroup)
        {
            tool.Get<Animator>()?.SetBool(IsSelected, tool.IsOn);
            Sparkle(tool);
        }
    }

    public void UpdateSparkleOnColorSwitch() => colorToggleGroup.ForEach(Sparkle);

    public void ToggleToPencilSelection()
    {
        PutEraserAway();
        if (isDrawingTreatedAsOpportunity)
        {
            // The line is about to be the pencil's, so the pencil must be the tool that looks chosen.
            PencilToggle?.SwitchOn(announce: false);
            lineConfig.Scale = OpportunityScale;
        }
        m_CurrentColor = lineConfig.Color.Color;
    }

    public static void AddDrawingGameProgressionData(string tool, string color)
    {
        GameLog.Write($"Tool Selected : {tool} => With Color : {color}");
        World.Find<GameProgressData>()?.AddDrawingItem(new() { ToolSelected = tool, ColorSelected = color });
    }

    protected override void OnCreate()
    {
        if (!Instance.IsAlive())
            Instance = this;
        drawingGameManager = World.Find<DrawingGameManager>();
        m_CurrentColor = lineConfig.Color.Color;
    }

    protected override void OnEnable()
    {
        PaintToggleHandler.OnToggleSelected += ToggleSelected;
        StaticGameValues.StampTouch();
    }

    protected override void OnDisable() => PaintToggleHandler.OnToggleSelected -= ToggleSelected;

    protected override void OnStart()
    {
        if (ignoreCameraSetup)
            return;
        lineConfig.Scale = isDrawingTreatedAsOpportunity ? OpportunityScale : PencilScale;
        if (AnimatesTools)
            UpdateToggleAnimation();
        After(AnimatesTools ? NewScreenIntroDelay : 0, PlayIntroAudio);
    }

    private static string TextOf(Color color) =>
        FormattableString.Invariant($"RGBA({color.R:0.000}, {color.G:0.000}, {color.B:0.000}, {color.A:0.000})");

    private static void Sparkle(PaintToggle toggle)
    {
        var sparkles = toggle.Owner.GetInChildren<ParticleEmitter>();
        if (toggle.IsOn)
            sparkles?.Play();
        else
            sparkles?.Stop();
    }

    /// <summary>
    /// No pot is marked while the eraser is in hand, so that the last colour can be chosen again too.
    /// </summary>
    private void MarkCurrentColor() =>
        colorToggleGroup
            .Find(toggle => toggle.Get<PaintToggleHandler>()?.m_Color == m_CurrentColor)
            ?.SwitchOn(announce: false);

    private void PutEraserAway()
    {
        if (!isEraser)
            return;
        isEraser = false;
        PencilToggle?.SwitchOn();
    }
}
