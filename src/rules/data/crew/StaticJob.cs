namespace Dragonship.Data;

/// <summary>The jobs on board and the talents that they reward.</summary>
public sealed class StaticJob() : StaticMap<int, Static_Job_t>("Job", row => row.JobId)
{
    public Static_Job_t? GetJobData(int jobId) => Find(jobId);
    public Static_Job_t? GetJobData(HeroJobType heroJobType) => Find((int)heroJobType);
}
