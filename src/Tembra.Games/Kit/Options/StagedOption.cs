namespace Tembra.Games.Kit.Options;

/// <summary>One answer of one round, and the thing on the stage that stands for it.</summary>
public sealed class StagedOption
{
    internal StagedOption(SceneObject thing, Choice choice, bool isRight, Section feedback)
    {
        (Choice, Feedback) = (choice, feedback);
        Record = new OptionDataContainer { interactionObject = thing };
        (Data.isCorrect, Data.shouldStayVisible, Data.interactionTimeOnTimeline) = (isRight, true, feedback.Start);
        Data.overrideFadingSprites = [thing];
        IsRight = isRight;
    }

    public SceneObject Object => Record.interactionObject;
    public Choice Choice { get; }
    public bool IsRight { get; }

    /// <summary>What plays once it is chosen. All right options of a round share one.</summary>
    public Section Feedback { get; }

    /// <summary>What the controller is told of it.</summary>
    public OptionDataContainer Record { get; }

    /// <summary>The child that shows that it was found, or chosen.</summary>
    public SceneObject Mark => Object.Part(OptionPart.Mark);

    public OptionData Data => Record.interactionOptionData;

    /// <summary>Where it waits in this round.</summary>
    public Vector2 Home { get; internal set; }

    /// <summary>
    /// Where it is seen while it is explained, if the game has taken it away; unless a scene says so, where it waited.
    /// </summary>
    public Vector2? ExplainedAt { get; set; }

    /// <summary>Where it comes out again for that, if somebody has taken it.</summary>
    public Vector2? ExplainedFrom { get; set; }

    /// <summary>What is then seen, if not all of it.</summary>
    public Sprite? ExplainedAs { get; set; }

    /// <summary>How it looks in this round.</summary>
    public Mounted? Look { get; set; }

    /// <summary>
    /// Lets it be dropped on zones: on its own, where it then shows, and on others, which bring its correction.
    /// </summary>
    /// <param name="wrongDrop">What plays after a drop on any other zone.</param>
    public void DropsOn(IEnumerable<SceneObject> zones, SceneObject? own, SceneObject? placed, Section wrongDrop)
    {
        Data.shouldStayVisible = placed is null;
        Record.targetObjData =
        [
            .. zones
                .OrderBy(zone => zone != own)
                .Select(zone => new TargetObjData
                {
                    targetObject = zone,
                    isCorrectTarget = zone == own,
                    spriteObject = zone == own ? placed : null,
                    targetObjIntTime = wrongDrop.Start,
                }),
        ];
    }
}
