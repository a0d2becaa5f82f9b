namespace Tembra.Games.Challenge.Game428;

// The board: pieces whose open sides meet form chains that grow from the animal, until one reaches the goal.
public sealed partial class Game_428ChallengeController
{
    /// <summary>
    /// How much of the last square the animal crosses, so that it stands beside its goal and not on it.
    /// </summary>
    private const float StepToGoal = 0.1f;

    /// <summary>From the middle of the nest to the duck that goes ashore and sits in it.</summary>
    private static readonly Vector2 IntoNest = new(0, 0.35f);

    // The grid's size in cells, the side of a square, and its middle.
    public required int _width;
    public required int _height;
    public required float scalingfactor;
    public required SceneObject gridPos;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<OppPuzzelData> puzzelData;
    public required ParticleEmitter puzzlePieceSparkle;
    public float timeToHightlight = 1.2f;

    public Game_428MyGrid<GridData> grid = null!;

    /// <summary>The square from which a piece was last lifted.</summary>
    public Cell previousCords;

    /// <summary>The sparkle has played since the last pick-up.</summary>
    public bool firstPieceAdded;

    private bool pathCompleted;
    private List<Vector2> pathpoints = [];

    private readonly List<ConnectionsData> cd = [];

    private OppPuzzelData Puzzle => puzzelData[ChallengeId - 1];
    private IEnumerable<SceneObject> PlacedPieces =>
        grid.Cells.Select(square => grid.GetValue(square)?.puzzelPiece).OfType<SceneObject>();

    /// <param name="shouldCreate">Whether a copy is placed, as of a piece from the tray.</param>
    public void AddPuzzlePiece(GridData square, SceneObject pieceXForm, bool shouldCreate)
    {
        var source = pieceXForm.Require<Game_428InteractionManager>();
        square.puzzelPiece = shouldCreate ? source.CopyForBoard() : pieceXForm;
        square.puzzelPiece.Position = grid.GetWorldPos(square.Cell);
        square.SetGridObjData(source.god);
        Highlight(true, square);
        CheckForConnectivity(square, lockConnection: default);
        CheckForBriefHighlight(square);
    }

    public void RemovePuzzlePiece(Vector2 piecePos, bool destroyPiece)
    {
        previousCords = grid.GetXY(piecePos);
        var square = grid.GetValue(previousCords)!;
        RemoveIfInConnecteds(square);
        if (destroyPiece)
            square.puzzelPiece?.Destroy();
        square.puzzelPiece = null;
        square.ClearGridObjData();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        grid = new(_width, _height, scalingfactor, gridPos.Position - new Vector2(_width, _height) * scalingfactor / 2);
    }

    private void ResetBoard()
    {
        cd.Clear();
        pathCompleted = false;
        foreach (var piece in PlacedPieces)
            piece.Destroy();
        foreach (var square in grid.Cells)
            Lay(square, GridDataType.Empty);
        Lay(Puzzle.sourceCords, GridDataType.Source);
        Lay(Puzzle.destinationCords, GridDataType.Destination);
        foreach (var (square, obstacle) in Puzzle.obstacles.Zip(Puzzle.obstaclesXform))
        {
            Lay(square, GridDataType.Obstacle);
            obstacle.Active = grid.GetValue(square) is not null;
        }
        Puzzle.sourceXform.Active = Puzzle.destinationXform.Active = Puzzle.SunBurstXfrom.Active = true;

        void Lay(Cell square, GridDataType type) => grid.SetValue(square, new GridData(square).SetGridData(type));
    }

    private static void Highlight(bool isLoose, params IEnumerable<GridData> cells)
    {
        foreach (var square in cells)
            square.puzzelPiece?.Require<Game_428InteractionManager>().SwitchHighlight(isLoose);
    }

    private IEnumerable<(Cell Direction, GridData Neighbour)> Around(GridData square) =>
        from direction in Cell.Directions
        let neighbour = grid.GetValue(square.Cell + direction)
        where neighbour is not null
        select (direction, neighbour);

    /// <param name="lockConnection">The side by which the search has come.</param>
    private void CheckForConnectivity(GridData square, Cell lockConnection)
    {
        if (pathCompleted)
            return;
        foreach (var (direction, neighbour) in Around(square))
            if (direction != lockConnection && square.GetGridObjDataOpenDirections(direction))
                CheckForBlockType(square, neighbour, direction);
    }

    private void CheckForBlockType(GridData square, GridData next, Cell checkDirection)
    {
        var back = checkDirection.GetOppositDirection();
        if (!next.GetGridObjDataOpenDirections(back))
            return;
        if (next.isSource)
        {
            next.SetGridObjDataOpenDirections(false, back);
            cd.Add(new([]));
            Join(cd[^1].gds, square, checkDirection);
        }
        else if (next.isPlacable)
        {
            // The searches may add chains meanwhile.
            for (int index = 0; index < cd.Count; index++)
            {
                var chain = cd[index].gds;
                if (chain.Contains(next) && !chain.Contains(square))
                    Join(chain, square, checkDirection);
                if (chain.Contains(square) && !chain.Contains(next))
                    Join(chain, next, back);
            }
        }
        else if (next.isDestination && !pathCompleted && ChainsWith(square) is [var path, ..])
        {
            pathpoints =
            [
                .. path.Select(step => step.Cell)
                    .Prepend(Puzzle.sourceCords)
                    .Append(next.Cell)
                    .Select(grid.GetWorldPos),
            ];
            pathpoints[^1] =
                ChallengeId == DuckChallenge
                    ? pathpoints[^1] + IntoNest
                    : Vector2.Lerp(pathpoints[^2], pathpoints[^1], StepToGoal);
            CorrectAnswerGiven();
            Log.Info("Path succesfully created");
        }
    }

    private void Join(List<GridData> chain, GridData square, Cell lockConnection)
    {
        chain.Add(square);
        PlayPuzzlePieceParticleSystem(square);
        Highlight(false, square);
        CheckForConnectivity(square, lockConnection);
    }

    /// <summary>A piece that has joined nothing makes the ends of chains beside it flash.</summary>
    private void CheckForBriefHighlight(GridData square)
    {
        if (IsConnected(square))
            return;
        foreach (var (_, neighbour) in Around(square).Where(side => IsConnected(side.Neighbour)))
            neighbour.puzzelPiece!.Require<Game_428InteractionManager>().SwitchHighlightForBreafMoment();
    }

    private bool IsConnected(GridData square) => ChainsWith(square).Count > 0;

    private List<List<GridData>> ChainsWith(GridData square) =>
        [.. cd.Select(chain => chain.gds).Where(chain => chain.Contains(square))];

    private void RemoveIfInConnecteds(GridData square)
    {
        foreach (var chain in ChainsWith(square))
        {
            int cut = chain.IndexOf(square);
            Highlight(true, chain.Skip(cut + 1));
            chain.RemoveRange(cut, chain.Count - cut);
            if (cut > 0)
                continue;
            RemoveFromCdList(square);
            cd.Remove(new(chain));
        }
        Highlight(false, cd.SelectMany(chain => chain.gds));
    }

    /// <summary>Lets the animal's square start a chain again on the side where this one began.</summary>
    private void RemoveFromCdList(GridData square)
    {
        foreach (var (direction, neighbour) in Around(square))
            if (neighbour.isSource && square.GetGridObjDataOpenDirections(direction))
                neighbour.SetGridObjDataOpenDirections(true, direction.GetOppositDirection());
    }

    private void PlayPuzzlePieceParticleSystem(GridData square)
    {
        if (firstPieceAdded)
            return;
        (firstPieceAdded, puzzlePieceSparkle.Owner.Position) = (true, grid.GetWorldPos(square.Cell));
        puzzlePieceSparkle.Play();
    }
}
